using System.Numerics;
using QvEngine.Input;
using QvValues;
using SDL;
using static SDL.SDL3;

namespace QvEngine.Platform;

/// <summary>Writing: the system's keyboard and character window beside the caret, and its clipboard.</summary>
public sealed unsafe partial class GameWindow
{
    /// <summary>What the system writes in; it has to hear of its end even when the field is gone by now.</summary>
    private object? _session;
    private Rect _shownCaret;

    private static void UseClipboard()
    {
        Clipboard.Read = static () => SDL_GetClipboardText() ?? "";
        Clipboard.Write = static text => SDL_SetClipboardText(text);
    }

    /// <summary>Text comes from the system only while a field waits for it.</summary>
    private void FollowTextEntry()
    {
        object? session = TextEntry.Session;
        if (session != _session)
        {
            // Between two fields the system stops for a frame, or it would end in the new one the character that was begun in the old one.
            _session = _session == null ? session : null;
            _shownCaret = default;
            if (XWriting.IsUsed)
            {
                if (_session != null) XWriting.Begin();
                else XWriting.End();
            }
            else if (_session != null) SDL_StartTextInput(_window);
            else SDL_StopTextInput(_window);
        }

        if (_session == null || _shownCaret == TextEntry.Caret) return;
        _shownCaret = TextEntry.Caret;
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        var fit = new ScreenFit(width, height);
        Vector2 corner = fit.ToPixel(new Vector2(_shownCaret.X, _shownCaret.MaxY)), size = _shownCaret.Size * fit.Scale;
        var area = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = Math.Max(1, (int)size.X), h = (int)size.Y };
        if (XWriting.IsUsed) XWriting.ShowCaret(area.x, area.y + area.h);
        else SDL_SetTextInputArea(_window, &area, 0);
    }
}
