namespace QvEngine.Drawing.Lettering;

/// <summary>One picture that holds many lines of text, in shelves of equal height.</summary>
internal sealed class TextPage(int width, int height, ITextSurface surface) : IDisposable
{
    private const int Step = 8;

    private readonly List<Shelf> _shelves = [new Shelf(0, height, null)];

    // The rows of a list give back their places and take others all the time.
    private readonly Stack<TextSlot> _spareSlots = [];
    private readonly Stack<List<TextSlot>> _spareLists = [];

    public Texture Texture => surface.Texture;

    public bool IsEmpty => _shelves is [{ Slots: null }];

    /// <summary>A free place of this size, or null.</summary>
    public TextSlot? Rent(int slotWidth, int slotHeight)
    {
        int shelfHeight = (slotHeight + Step - 1) / Step * Step;
        foreach (var shelf in _shelves)
            if (shelf.Slots is not null && shelf.Height >= shelfHeight && shelf.Height <= shelfHeight + (shelfHeight / 4) && Place(shelf, slotWidth) is { } slot) return slot;

        for (int i = 0; i < _shelves.Count; i++)
        {
            var free = _shelves[i];
            if (free.Slots is not null || free.Height < shelfHeight) continue;
            var shelf = new Shelf(free.Y, shelfHeight, _spareLists.TryPop(out var slots) ? slots : []);
            if (free.Height == shelfHeight) _shelves.RemoveAt(i);
            else _shelves[i] = new Shelf(free.Y + shelfHeight, free.Height - shelfHeight, null);
            _shelves.Insert(i, shelf);
            return Place(shelf, slotWidth);
        }

        return null;
    }

    /// <summary>Takes a slot back, which its holder must forget: another text gets it.</summary>
    public void Return(TextSlot slot)
    {
        _spareSlots.Push(slot);
        int at = 0;
        while (_shelves[at].Y != slot.Y) at++;
        var slots = _shelves[at].Slots!;
        slots.Remove(slot);
        if (slots.Count == 0) Free(at);
    }

    /// <summary>Gives up what was not drawn since the given frame.</summary>
    public void Sweep(long frame)
    {
        for (int i = _shelves.Count - 1; i >= 0; i--)
        {
            if (_shelves[i].Slots is not { } slots) continue;
            foreach (var slot in slots) slot.IsLost |= slot.LastFrame < frame;
            if (slots.RemoveAll(static slot => slot.IsLost) > 0 && slots.Count == 0)
            {
                Free(i);
                i = Math.Min(i, _shelves.Count);
            }
        }
    }

    public void Write(TextSlot slot, ReadOnlySpan<uint> pixels, int pixelWidth, int pixelHeight)
    {
        surface.Write(slot.X, slot.Y, pixelWidth, pixelHeight, pixels);
        surface.Texture.MarkChanged();
    }

    public void Dispose() => surface.Dispose();

    private TextSlot? Place(Shelf shelf, int slotWidth)
    {
        int x = 0;
        var slots = shelf.Slots!;
        for (int i = 0; i <= slots.Count; i++)
        {
            int end = i < slots.Count ? slots[i].X : width;
            if (end - x >= slotWidth)
            {
                if (!_spareSlots.TryPop(out var slot)) slot = new TextSlot(this);
                (slot.X, slot.Y, slot.Width, slot.Height) = (x, shelf.Y, slotWidth, shelf.Height);
                slots.Insert(i, slot);
                return slot;
            }

            if (i < slots.Count) x = slots[i].X + slots[i].Width;
        }

        return null;
    }

    /// <summary>Makes an empty shelf free room again, joined with its free neighbours.</summary>
    private void Free(int at)
    {
        _spareLists.Push(_shelves[at].Slots!);
        int first = at > 0 && _shelves[at - 1].Slots is null ? at - 1 : at;
        int last = at + 1 < _shelves.Count && _shelves[at + 1].Slots is null ? at + 1 : at;
        int y = _shelves[first].Y;
        int end = _shelves[last].Y + _shelves[last].Height;
        _shelves.RemoveRange(first, last - first + 1);
        _shelves.Insert(first, new Shelf(y, end - y, null));
    }

    /// <summary>Slots from left to right, or null for free room.</summary>
    private readonly record struct Shelf(int Y, int Height, List<TextSlot>? Slots);
}
