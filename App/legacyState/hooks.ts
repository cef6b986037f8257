/*
 * Binds the store's types to the React hooks, so components needn't repeat them.
 */
import { useDispatch, useSelector } from "react-redux";
import type { AppDispatch } from ".";
import type { StoreState } from "./reducer";

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<StoreState>();
