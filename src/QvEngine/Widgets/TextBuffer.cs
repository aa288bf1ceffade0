using System.Globalization;
using System.Text;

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
        // A line that was copied whole brings its end along, which parts nothing here.
        if (!HasLines) text = text.Trim('\r', '\n');

        // A clipboard that holds a picture has no text, and takes none away.
        if (text.Length == 0) return false;
        bool changed = HasSelection;
        RemoveSelection();
        var written = new StringBuilder();
        for (int i = 0, length; i < text.Length && HasRoom(written.Length + 1); i += length)
        {
            // What looks like one character is written whole or not at all.
            length = StringInfo.GetNextTextElementLength(text.AsSpan(i));
            if (!HasRoom(written.Length + length) || Accept(text.AsSpan(i, length)) is not { } accepted) continue;
            written.Append(accepted);
            changed = true;

            // A filter looks at the text as it is by then. Otherwise it is put together once, however much was pasted.
            if (Filter is not null) Insert(written);
        }

        Insert(written);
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

    private bool HasRoom(int length) => MaxLength == 0 || Text.Length + length <= MaxLength;

    private void Insert(StringBuilder written)
    {
        Text = Text.Insert(Caret, written.ToString());
        Caret = _anchor = Caret + written.Length;
        written.Clear();
    }

    /// <summary>A field of one line parts with a blank what stood on two, and so does every field what a tab parts.</summary>
    private string? Accept(ReadOnlySpan<char> typed)
    {
        if (typed is "\r\n" or "\r" or "\n") typed = HasLines ? "\n" : " ";
        else if (typed is "\t") typed = " ";
        var accepted = new StringBuilder(typed.Length);
        foreach (char one in typed)
        {
            char taken = char.IsControl(one) && one != '\n' ? '\0' : Filter is null ? one : Filter(Text, Caret, one);
            if (taken == '\0') return null;
            accepted.Append(taken);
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
