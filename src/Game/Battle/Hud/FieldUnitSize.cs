using System.Numerics;

namespace Game.Battle.Hud;

/// <summary>How large a unit is drawn that takes so many columns of the field.</summary>
/// <param name="Scale">Of its figure, where there is room for it.</param>
/// <param name="Ring">Of the ring below its feet.</param>
/// <param name="BarWidth">The length of its health bar.</param>
internal readonly record struct FieldUnitSize(float Scale, Vector2 Ring, float BarWidth)
{
    /// <summary>The width of a column on the screen, for whatever flies at the unit.</summary>
    private const int ColumnWidth = 45;

    private const int BossWidth = 10;

    public float Reach { get; private init; }

    public bool IsBoss { get; private init; }

    public static FieldUnitSize Of(int columns) => Drawn(columns) with { Reach = columns * ColumnWidth, IsBoss = columns >= BossWidth };

    private static FieldUnitSize Drawn(int columns) => columns switch
    {
        4 => new FieldUnitSize(1, new Vector2(0.9f), 124),
        6 => new FieldUnitSize(1.25f, new Vector2(1.4f), 156),
        8 => new FieldUnitSize(1.5f, new Vector2(1.4f), 156),
        10 => new FieldUnitSize(1, new Vector2(2.4f), 400),
        12 => new FieldUnitSize(1.3f, new Vector2(2.9f, 2.4f), 450),
        14 => new FieldUnitSize(1.4f, new Vector2(3.4f), 500),
        _ => throw new ArgumentOutOfRangeException(nameof(columns), "몬스터는 위 사이즈만 지원됩니다"),
    };
}
