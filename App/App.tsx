import { Image } from "expo-image";
import { useEffect, useState } from "react";
import { ActivityIndicator, FlatList, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import { loadShowcase, type ShowcaseProduct } from "./domain/showcase";

const GAP = 12;

export function App() {
  const [products, setProducts] = useState<ShowcaseProduct[]>();
  const [failed, setFailed] = useState(false);
  const { width } = useWindowDimensions();
  const columns = width < 700 ? 2 : 4;
  const tile = (width - GAP * (columns + 1)) / columns;

  useEffect(() => {
    loadShowcase().then(setProducts, () => setFailed(true));
  }, []);

  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.screen}>
        <Text role="heading" style={styles.title}>
          MARVOSA
        </Text>
        {failed && (
          <Text style={styles.note}>No pudimos conectar con la tienda. Intenta de nuevo más tarde.</Text>
        )}
        {!products && !failed && <ActivityIndicator color="#000000" style={styles.note} />}
        <FlatList
          key={columns}
          data={products}
          numColumns={columns}
          keyExtractor={(product) => product.id}
          columnWrapperStyle={styles.row}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <View style={{ width: tile }}>
              <Image
                source={{ uri: item.picture }}
                alt={item.name}
                style={{ width: tile, height: tile * 1.25 }}
                contentFit="cover"
              />
              <Text style={styles.brand}>{item.brand}</Text>
              <Text numberOfLines={2}>{item.name}</Text>
              <Text style={styles.price}>{item.price}</Text>
            </View>
          )}
        />
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#ffffff" },
  title: { textAlign: "center", fontSize: 22, letterSpacing: 8, paddingVertical: 16 },
  note: { textAlign: "center", padding: 24 },
  list: { gap: 20, paddingBottom: 32 },
  row: { gap: GAP, paddingHorizontal: GAP },
  brand: { marginTop: 8, fontWeight: "600", fontSize: 12 },
  price: { marginTop: 4, fontWeight: "600" },
});
