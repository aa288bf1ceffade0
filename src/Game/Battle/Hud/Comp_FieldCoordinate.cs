using System.Numerics;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>The places of the field. Two columns of it lie above each column of the board; row 1 is next to it.</summary>
public sealed class Comp_FieldCoordinate : Component
{
    private const int Columns = 13;

    /// <summary>Each as wide as the field, at the height of its units' feet.</summary>
    [Bind] private Transform[] _rows = [];

    /// <summary>The middle of a place on the screen. Both numbers count from 1; what is behind their point makes no difference.</summary>
    public Vector2 GetPosition(float x, float y)
    {
        var (column, row) = ((int)x, (int)y);
        if (column is < 1 or > Columns || row < 1 || row > _rows.Length) throw new ArgumentOutOfRangeException(nameof(x), $"The field has no place ({x}, {y}).");
        var line = _rows[row - 1];
        return line.ToWorld(new Vector2(line.Rect.X + ((column - 0.5f) * line.Width / Columns), 0));
    }
}
