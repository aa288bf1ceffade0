using QvMetaTable.Tables;
using QvValues;

namespace QvCore.Custom;

/// <summary>Where the enemies of a battle stand.</summary>
public sealed class UnitFormationCustomData(UnitFormationData data)
{
    private const float Height = 4;

    public UnitFormationData Data { get; } = data;

    /// <summary>The room of each enemy. The row has five, and any further one is empty.</summary>
    public Rect[] UnitVolumes { get; } =
    [
        .. new[]
        {
            Room(data.Unit1PosX, data.Unit1PosY, data.Unit1SizeX),
            Room(data.Unit2PosX, data.Unit2PosY, data.Unit2SizeX),
            Room(data.Unit3PosX, data.Unit3PosY, data.Unit3SizeX),
            Room(data.Unit4PosX, data.Unit4PosY, data.Unit4SizeX),
            Room(data.Unit5PosX, data.Unit5PosY, data.Unit5SizeX),
        }.Concat(Enumerable.Repeat(default(Rect), Math.Max(0, data.Count - 5))).Take(data.Count),
    ];

    private static Rect Room(int centerX, int centerY, int width) => new(centerX - (width / 2f), centerY - (Height / 2), width, Height);
}
