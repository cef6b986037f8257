/*
 * Drives the form as a user would and checks when messages appear, when the button is enabled and
 * what reaches onSubmit. The small helpers find the fields by label and wrap each event so that
 * the checks have settled before the next expectation.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { LoginForm } from "./LoginForm";

const email = () => screen.getByLabelText<HTMLInputElement>("Email");
const password = () => screen.getByLabelText<HTMLInputElement>("Password");
/**
 * The texts come in document order, so the email's message stands before the password's.
 */
const messages = () => screen.queryAllByRole("alert").map(({ textContent }) => textContent);
/**
 * Formik validates asynchronously; the async act waits for the state changes that follow the
 * event.
 */
const type = (field: HTMLElement, value: string) =>
  act(async () => fireEvent.change(field, { target: { value } }));
const leave = (field: HTMLElement) => act(async () => fireEvent.blur(field));

// While "ana" is being typed for the first time there is no message. Once the field was left, each
// further change updates it at once, as the emptied field shows.
test("a field tells what is wrong once it was left", async () => {
  render(<LoginForm onSubmit={jest.fn()} />);
  await act(async () => fireEvent.focus(email()));
  await type(email(), "ana");
  expect(messages()).toEqual([]);
  await leave(email());
  expect(messages()).toEqual(["Email must be a valid email"]);
  await type(email(), "");
  expect(messages()).toEqual(["Email is required"]);
  await leave(password());
  expect(messages()).toEqual(["Email is required", "Password is required"]);
});

// The email alone is not enough; a single space as password is. The capital letter and the space
// arrive unchanged.
test("what was typed is handed over as it stands, and only when no rule is broken", async () => {
  const onSubmit = jest.fn();
  render(<LoginForm onSubmit={onSubmit} />);
  const login = screen.getByTestId<HTMLButtonElement>("login-bag-button");
  expect(login.disabled).toBe(true);
  await type(email(), "Ana@example.com");
  expect(login.disabled).toBe(true);
  await type(password(), " ");
  expect(login.disabled).toBe(false);
  fireEvent.click(login);
  // The submit runs after validation, hence the wait; comparing all calls also proves that there
  // was just one.
  await waitFor(() => expect(onSubmit.mock.calls).toEqual([[{ email: "Ana@example.com", password: " " }]]));
});

// Neither field was visited, yet both messages appear, because a submit marks every field as
// touched.
test("a button that the caller enables shows what is missing", async () => {
  const onSubmit = jest.fn();
  render(<LoginForm onSubmit={onSubmit} buttonSubmitProps={{ title: "Continue", disabled: false }} />);
  await act(async () => fireEvent.click(screen.getByRole("button", { name: "Continue" })));
  expect(messages()).toEqual(["Email is required", "Password is required"]);
  expect(onSubmit).not.toHaveBeenCalled();
});

// The button's name tells what the next press will do, so it changes along with the field's type.
test("the password can be looked at", () => {
  render(<LoginForm onSubmit={jest.fn()} />);
  expect(password().type).toBe("password");
  fireEvent.click(screen.getByRole("button", { name: "Show password" }));
  expect(password().type).toBe("text");
  fireEvent.click(screen.getByRole("button", { name: "Hide password" }));
  expect(password().type).toBe("password");
});
