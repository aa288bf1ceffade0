using System.Globalization;

namespace QvEngine.Widgets;

/// <summary>A text that is being written: its caret, what is selected, and what is refused.</summary>
internal sealed class TextBuffer
{
    private int _anchor;

    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>0 for no limit.</summary>
    public int MaxLength { get; set; }

    /// <summary>Whether it may have several lines.</summary>
    public bool HasLines { get; set; }

    /// <summary>Gets the text, the place and the new character, and gives the one to write; '\0' refuses it.</summary>
    public Func<string, int, char, char>? Filter { get; set; }

    public int SelectionStart => Math.Min(_anchor, Caret);

    public int SelectionEnd => Math.Max(_anchor, Caret);

    public bool HasSelection => _anchor != Caret;

    public string Selected => Text[SelectionStart..SelectionEnd];

    public void Reset(string text)
    {
        Text = text;
        Caret = _anchor = text.Length;
    }

    public void SelectAll() => (_anchor, Caret) = (0, Text.Length);

    public void MoveTo(int place, bool selects)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!selects) _anchor = Caret;
    }

    /// <summary>Goes one character to the left or right; what looks like one character is one, however it is stored.</summary>
    public void Step(int direction, bool selects)
    {
        if (HasSelection && !selects) MoveTo(direction < 0 ? SelectionStart : SelectionEnd, false);
        else MoveTo(direction < 0 ? Before(Caret) : After(Caret), selects);
    }

    /// <summary>Writes over the selection. Returns false when nothing of it was accepted.</summary>
    public bool Write(string text)
    {
        bool changed = HasSelection;
        RemoveSelection();
        for (int i = 0, length; i < text.Length; i += length)
        {
            // What looks like one character is written whole or not at all.
            length = StringInfo.GetNextTextElementLength(text.AsSpan(i));
            if (Accept(text.AsSpan(i, length)) is not { } accepted || (MaxLength > 0 && Text.Length + length > MaxLength)) continue;
            Text = Text.Insert(Caret, accepted);
            Caret = _anchor = Caret + length;
            changed = true;
        }

        return changed;
    }

    /// <summary>Removes the selection, or else one character before or after the caret. Returns false when there was none.</summary>
    public bool Erase(int direction)
    {
        if (!HasSelection) MoveTo(direction < 0 ? Before(Caret) : After(Caret), true);
        if (!HasSelection) return false;
        RemoveSelection();
        return true;
    }

    private string? Accept(ReadOnlySpan<char> typed)
    {
        Span<char> accepted = stackalloc char[typed.Length];
        for (int i = 0; i < typed.Length; i++)
        {
            accepted[i] = char.IsControl(typed[i]) && !(HasLines && typed[i] == '\n') ? '\0' : Filter is null ? typed[i] : Filter(Text, Caret, typed[i]);
            if (accepted[i] == '\0') return null;
        }

        return accepted.ToString();
    }

    private void RemoveSelection()
    {
        Text = Text.Remove(SelectionStart, SelectionEnd - SelectionStart);
        Caret = _anchor = SelectionStart;
    }

    private int After(int place) => place >= Text.Length ? place : place + StringInfo.GetNextTextElementLength(Text.AsSpan(place));

    private int Before(int place)
    {
        int at = 0;
        while (at < place && After(at) < place) at = After(at);
        return at;
    }
}
