using System.Numerics;
using QvEngine.Audio;
using QvEngine.Input;
using SDL;
using static SDL.SDL3;

namespace QvEngine.Platform;

/// <summary>What the player does at the window, handed to the game's input.</summary>
public sealed unsafe partial class GameWindow
{
    // Fingers get numbers of their own, away from the mouse's 0.
    private readonly List<SDL_FingerID> _fingers = [];

    /// <summary>
    /// Null as long as SDL reports the mouse's button. When the focus goes while the button is down, SDL may not hear that it is let go, and
    /// then passes over the next press: until that one came, this is whether the button is down.
    /// </summary>
    private bool? _isUnwatchedButtonDown;

    /// <summary>Reads all that has happened since the last call. Call it before the updates, so that a touch is answered in its own frame.</summary>
    public void ReadEvents()
    {
        FollowTextEntry();
        WatchShift();
        PollEvents();
        WatchButton();
    }

    private void PollEvents()
    {
        if (!AudioDevice.Renewal.TryEnter()) return;
        try
        {
            SDL_Event e;
            while (SDL_PollEvent(&e)) Handle(in e);
        }
        finally
        {
            AudioDevice.Renewal.Exit();
        }
    }

    private static Key KeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Back,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_LSHIFT => Key.LeftShift,
        SDL_Keycode.SDLK_RSHIFT => Key.RightShift,
        SDL_Keycode.SDLK_LCTRL or SDL_Keycode.SDLK_RCTRL => Key.Control,
        SDL_Keycode.SDLK_LALT or SDL_Keycode.SDLK_RALT => Key.Alt,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_L => Key.L,
        SDL_Keycode.SDLK_N => Key.N,
        SDL_Keycode.SDLK_P => Key.P,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_X => Key.X,
        _ => Key.Other,
    };

    private void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                IsOpen = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                ApplicationEvents.SetFocus(true);
                XWriting.SetFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                ApplicationEvents.SetFocus(false);
                XWriting.SetFocus(false);
                LeaveButton();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED:
                // With Alt or Super held a drag moves the window. SDL hears of the press all the same.
                InputFeed.TouchCancel(0);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN or SDL_EventType.SDL_EVENT_WINDOW_RESTORED
                or SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                Repaint();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                InputFeed.KeyDown(KeyOf(e.key.key));
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                InputFeed.KeyUp(KeyOf(e.key.key));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                if (e.text.GetText() is { } written) InputFeed.Text(written);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                InputFeed.Composition(e.edit.GetText() ?? "", e.edit.start);
                break;
            case SDL_EventType.SDL_EVENT_USER:
                XWriting.HandOn();
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED:
                AudioDevice.OnAdded();
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED:
                AudioDevice.OnRemoved(e.adevice.which);
                break;
            default:
                HandlePointer(in e);
                break;
        }
    }

    private void HandlePointer(in SDL_Event e)
    {
        switch (e.Type)
        {
            // A touch screen also reports a mouse; its fingers count already.
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.which != SDL_TOUCH_MOUSEID && e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                _isUnwatchedButtonDown = null;
                TouchDown(0, ToScreen(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.which != SDL_TOUCH_MOUSEID && e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                _isUnwatchedButtonDown = null;

                // openbox tells only now that it has moved the window.
                if (InputState.IsDown(Key.Alt) && SDL_HasEvent((uint)SDL_EventType.SDL_EVENT_WINDOW_MOVED)) InputFeed.TouchCancel(0);
                InputFeed.TouchUp(0, ToScreen(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when e.motion.which != SDL_TOUCH_MOUSEID:
                InputFeed.TouchMove(0, ToScreen(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                // Two fingers on a touchpad never go quite straight.
                bool isSideways = Math.Abs(e.wheel.x) > Math.Abs(e.wheel.y);
                InputFeed.Wheel(ToScreen(e.wheel.mouse_x, e.wheel.mouse_y), isSideways ? -e.wheel.x : e.wheel.y, isSideways);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                TouchDown(FingerNumber(e.tfinger.fingerID), FingerPlace(in e));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                InputFeed.TouchMove(FingerNumber(e.tfinger.fingerID), FingerPlace(in e));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                InputFeed.TouchUp(FingerNumber(e.tfinger.fingerID), FingerPlace(in e));
                _fingers[FingerNumber(e.tfinger.fingerID) - 1] = default;
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                InputFeed.TouchCancel(FingerNumber(e.tfinger.fingerID));
                _fingers[FingerNumber(e.tfinger.fingerID) - 1] = default;
                break;
        }
    }

    private static void TouchDown(int id, Vector2 place)
    {
        XWriting.Settle();
        InputFeed.TouchDown(id, place);
    }

    /// <summary>What was dragged is let go: it would else stick to the mouse until the next click.</summary>
    private void LeaveButton()
    {
        InputFeed.TouchCancel(0);
        if ((SDL_GetMouseState(null, null) & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0) _isUnwatchedButtonDown = true;
    }

    /// <summary>Finds the press that SDL passes over. Its end is reported again.</summary>
    private void WatchButton()
    {
        if (_isUnwatchedButtonDown is not { } wasDown) return;
        bool isDown = (SDL_GetGlobalMouseState(null, null) & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0;
        if (!isDown) _isUnwatchedButtonDown = false;
        if (!isDown || wasDown || SDL_GetMouseFocus() != _window) return;
        float x, y;
        SDL_GetMouseState(&x, &y);
        _isUnwatchedButtonDown = null;
        TouchDown(0, ToScreen(x, y));
    }

    /// <summary>An input method that was used with Shift may keep to itself that it was let go.</summary>
    private static void WatchShift()
    {
        if ((SDL_GetModState() & SDL_Keymod.SDL_KMOD_SHIFT) != 0) return;
        if (InputState.IsDown(Key.LeftShift)) InputFeed.KeyUp(Key.LeftShift);
        if (InputState.IsDown(Key.RightShift)) InputFeed.KeyUp(Key.RightShift);
    }

    private int FingerNumber(SDL_FingerID finger)
    {
        int at = _fingers.IndexOf(finger);
        if (at >= 0) return at + 1;
        at = _fingers.IndexOf(default);
        if (at < 0)
        {
            at = _fingers.Count;
            _fingers.Add(default);
        }

        _fingers[at] = finger;
        return at + 1;
    }

    private Vector2 FingerPlace(in SDL_Event e)
    {
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        return new ScreenFit(width, height).ToScreen(new Vector2(e.tfinger.x * width, e.tfinger.y * height));
    }

    private Vector2 ToScreen(float x, float y)
    {
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        return new ScreenFit(width, height).ToScreen(new Vector2(x, y));
    }
}
