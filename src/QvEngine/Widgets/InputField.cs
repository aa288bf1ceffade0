using System.Numerics;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvValues;

namespace QvEngine.Widgets;

/// <summary>What the player writes, in any language that the system can put in: one line, or several when its text wraps.</summary>
[LayoutName("Input")]
public sealed partial class InputField : Widget, ITouchPress, ITouchDrag
{
    private const float BlinkSeconds = 0.5f;

    [Bind] private Text _line;
    [Bind] private Text? _placeholder;
    [Bind] private Transform _caret;
    [Bind] private Transform _selection;

    private readonly TextBuffer _buffer = new();
    private string _composed = "";
    private int _composedCaret;
    private long _composedUntil = -1;
    private double _blinkFrom;
    private float _scroll;

    /// <summary>A field may be written in before its screen has been laid out.</summary>
    private float _roomWhenPainted;

    /// <summary>The player changed the text.</summary>
    public event Action<string>? Changed;

    /// <summary>The system puts a character together, which is not part of the text yet.</summary>
    public event Action<string>? Composed;

    /// <summary>The player pressed Enter.</summary>
    public event Action<string>? Submitted;

    /// <summary>Setting it tells nobody.</summary>
    [LayoutName("text")]
    public string Value
    {
        get => _buffer.Text;
        set
        {
            _buffer.Reset(value);
            _composed = "";
            Paint();
        }
    }

    /// <summary>What the system is putting together at the caret.</summary>
    public string Composition => _composed;

    /// <summary>Shown while the field is empty.</summary>
    public string Placeholder
    {
        get => _placeholder == null ? "" : _placeholder.Value;
        set
        {
            if (_placeholder != null) _placeholder.Value = value;
        }
    }

    /// <summary>0 for no limit.</summary>
    public int MaxLength
    {
        get => _buffer.MaxLength;
        set => _buffer.MaxLength = value;
    }

    /// <summary>Gets the text, the place and the new character, and gives the one to write; '\0' refuses it.</summary>
    public Func<string, int, char, char>? Filter
    {
        get => _buffer.Filter;
        set => _buffer.Filter = value;
    }

    public bool HasFocus => ReferenceEquals(TextEntry.Writer, this);

    /// <summary>Lets the player write here.</summary>
    public void Focus()
    {
        if (HasFocus || !Interactable || !IsActiveAndEnabled) return;

        // One that was destroyed in this frame equals null, but listens still.
        if (!ReferenceEquals(TextEntry.Writer, null)) TextEntry.Writer.Unfocus();
        TextEntry.Writer = this;
        InputState.TextTyped += OnTyped;
        InputState.TextComposed += OnComposed;
        InputState.KeyPressed += OnKey;
        Show("focused", true);
        Paint();
    }

    public void Unfocus()
    {
        if (!HasFocus) return;
        TextEntry.Writer = null;
        InputState.TextTyped -= OnTyped;
        InputState.TextComposed -= OnComposed;
        InputState.KeyPressed -= OnKey;

        // In Korean the last syllable is always still open when the player taps something else.
        string open = _composed;
        _composed = "";
        bool changed = open.Length > 0 && _buffer.Write(open);
        Show("focused", false);
        Finish(changed);
    }

    /// <inheritdoc />
    protected internal override void OnCreated()
    {
        CatchTouches();

        // What the player writes is never read for tags.
        _line.HasTags = false;
        _line.IsBeingWritten = true;
        _buffer.HasLines = HasLines;
        Paint();
    }

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        if (!HasFocus) return;
        if (_line.Transform.Width != _roomWhenPainted) Paint();
        bool isOn = (Time.UnscaledNow - _blinkFrom) % (2 * BlinkSeconds) < BlinkSeconds;
        _caret.GameObject.SetActive(isOn);
    }

    /// <inheritdoc />
    protected internal override void OnHidden() => Unfocus();

    void ITouchPress.OnTouchDown(Touch touch)
    {
        Focus();
        if (!HasFocus) return;
        int place = PlaceAt(touch.Position);
        if (_composed.Length > 0)
        {
            // What is still open stays where it was written, and the system begins anew.
            TextEntry.Writer = this;
            OnTyped(_composed);
        }

        _buffer.MoveTo(place, InputState.IsDown(Key.LeftShift));
        Paint();
    }

    void ITouchPress.OnTouchUp(Touch touch) { }

    void ITouchDrag.OnDragBegin(Touch touch) { }

    void ITouchDrag.OnDrag(Touch touch)
    {
        if (!HasFocus) return;
        _buffer.MoveTo(PlaceAt(touch.Position), true);
        Paint();
    }

    void ITouchDrag.OnDragEnd(Touch touch) { }

    private void OnTyped(string text)
    {
        EndComposition();
        Finish(_buffer.Write(text));
    }

    private void OnComposed(string text, int caret)
    {
        if (text.Length > 0 && _buffer.HasSelection) _buffer.Erase(0);
        if (text.Length == 0) EndComposition();
        (_composed, _composedCaret) = (text, caret < 0 ? text.Length : Math.Min(caret, text.Length));
        Paint();
        Composed?.Invoke(text);
    }

    private void EndComposition()
    {
        // Only in Japanese and Chinese is Enter the key that ended it. In Korean there is nothing to choose, and it does what it does elsewhere.
        if (_composed.Length > 0 && _composed[^1] is not (>= '\u1100' and <= '\u11ff' or >= '\u3131' and <= '\u318e' or >= '\uac00' and <= '\ud7a3')) _composedUntil = Time.Frame;
        _composed = "";
    }

    private void OnKey(Key key)
    {
        // The habit for a full screen sends nothing.
        if (key == Key.Enter && InputState.IsDown(Key.Alt)) return;
        bool isComposing = _composed.Length > 0 || _composedUntil == Time.Frame;

        // Whoever writes does not press a button with the same key, nor close what they write in when they take a character back.
        if (key == Key.Enter ? isComposing || Submitted is not null || HasLines : key == Key.Back && isComposing) InputState.Take(key);

        // The system needs the keys itself while it puts a character together, and some also pass on the one that ended it.
        if (_composed.Length > 0 || (key == Key.Enter && isComposing)) return;
        bool selects = InputState.IsDown(Key.LeftShift) || InputState.IsDown(Key.RightShift);
        bool isCommand = InputState.IsDown(Key.Control);
        switch (key)
        {
            case Key.Enter when HasLines && Submitted is null:
                Finish(_buffer.Write("\n"));
                break;
            case Key.Enter:
                Submitted?.Invoke(Value);
                break;
            case Key.Backspace:
                Finish(_buffer.Erase(-1));
                break;
            case Key.Delete:
                Finish(_buffer.Erase(1));
                break;
            case Key.Left or Key.Right:
                _buffer.Step(key == Key.Left ? -1 : 1, selects);
                Paint();
                break;
            case Key.Up or Key.Down or Key.Home or Key.End when HasLines && !isCommand:
                MoveInLines(key, selects);
                Paint();
                break;
            case Key.Home or Key.End:
                _buffer.MoveTo(key == Key.Home ? 0 : Value.Length, selects);
                Paint();
                break;
            case Key.A when isCommand:
                _buffer.SelectAll();
                Paint();
                break;
            case Key.C or Key.X when isCommand && _buffer.HasSelection:
                Clipboard.Text = _buffer.Selected;
                if (key == Key.X) Finish(_buffer.Erase(0));
                break;
            case Key.V when isCommand:
                Finish(_buffer.Write(Clipboard.Text));
                break;
        }
    }

    private void Finish(bool changed)
    {
        Paint();
        if (changed) Changed?.Invoke(Value);
    }

    /// <summary>Shows the text with what is being composed in it, the caret and the selection, and keeps the caret in sight.</summary>
    private void Paint()
    {
        if (_line == null) return;
        _line.Value = _composed.Length > 0 ? Value.Insert(_buffer.Caret, _composed) : Value;
        if (_placeholder != null) _placeholder.GameObject.SetActive(_line.Value.Length == 0);
        _caret.GameObject.SetActive(HasFocus);
        var (from, to) = _composed.Length > 0 ? (_buffer.Caret, _buffer.Caret + _composed.Length) : (_buffer.SelectionStart, _buffer.SelectionEnd);
        _selection.GameObject.SetActive(HasFocus && from < to);
        if (!HasFocus)
        {
            ScrollTo(0);
            if (HasLines) PaintBars(0, 0);
            return;
        }

        _blinkFrom = Time.UnscaledNow;
        _roomWhenPainted = _line.Transform.Width;
        if (HasLines)
        {
            PaintCaretInLines(_buffer.Caret + (_composed.Length > 0 ? _composedCaret : 0));
            PaintBars(from, to);
            TellCaret();
            return;
        }

        float caret = EdgeOf(_buffer.Caret + (_composed.Length > 0 ? _composedCaret : 0));
        float room = _line.Transform.Width - _caret.Width;
        ScrollTo(Math.Clamp(_scroll, caret - room, caret));
        _selection.AnchoredPosition = _selection.AnchoredPosition with { X = EdgeOf(from) - _scroll };
        _selection.Width = EdgeOf(to) - EdgeOf(from);
        _caret.AnchoredPosition = _caret.AnchoredPosition with { X = caret - _scroll };
        TellCaret();
    }

    /// <summary>The system shows beside it what it offers.</summary>
    private void TellCaret()
    {
        var corner = _caret.ToWorld(_caret.Rect.Min);
        TextEntry.Caret = new Rect(corner.X, corner.Y, _caret.Width, _caret.Height);
    }

    private void ScrollTo(float scroll)
    {
        _scroll = Math.Max(0, scroll);
        var place = _line.Transform.AnchoredPosition;
        _line.Transform.AnchoredPosition = HasLines ? place with { Y = _scroll } : place with { X = -_scroll };
    }

    /// <summary>How far from the beginning of the line a character begins.</summary>
    private float EdgeOf(int index)
    {
        for (int i = index - 1; i >= 0; i--)
            if (_line.TryGetCharacter(i, out var rect)) return rect.MaxX - _line.Transform.Rect.X;
        if (_line.TryGetCharacter(0, out var first)) return first.X - _line.Transform.Rect.X;
        return _line.Align switch { TextAlign.Center => (_line.Transform.Width - _caret.Width) / 2, TextAlign.Right => _line.Transform.Width - _caret.Width, _ => 0 };
    }

    /// <summary>The place between two characters that is nearest to a point of the screen.</summary>
    private int PlaceAt(Vector2 point)
    {
        if (HasLines) return PlaceInLines(point);
        float x = _line.Transform.ToLocal(point).X;
        for (int i = 0; i < _line.Value.Length; i++)
            if (_line.TryGetCharacter(i, out var rect) && x < rect.Center.X) return i;
        return _line.Value.Length;
    }
}
