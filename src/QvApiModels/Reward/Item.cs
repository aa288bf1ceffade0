namespace QvApiModels.Reward;

/// <summary>One line of a reward, as services tell it to each other.</summary>
public sealed class Item
{
    public ItemType Type { get; set; }
    public int Id { get; set; }
    public int Count { get; set; }

    public static Item Create(ItemType type, int id, int count) =>
        new() { Type = type, Id = id, Count = count };

    public override string ToString() => TextForm.WithCommas(this);
}
