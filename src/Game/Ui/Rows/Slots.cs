using QvEngine;

namespace Game.Ui.Rows;

/// <summary>Places for a list that doesn't scroll: a layout has a fixed number of them, and a record may need fewer.</summary>
public static class Slots
{
    /// <summary>Shows the records one by one, and hides the slots that are left over.</summary>
    public static void Fill<TSlot, TRecord>(IReadOnlyList<TSlot> slots, IReadOnlyList<TRecord> records, Action<TSlot, TRecord> show) where TSlot : Component
    {
        for (int i = 0; i < slots.Count; i++)
        {
            slots[i].GameObject.SetActive(i < records.Count);
            if (i < records.Count) show(slots[i], records[i]);
        }
    }
}
