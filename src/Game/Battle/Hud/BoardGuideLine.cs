using System.Numerics;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Hud;

/// <summary>Marks over the board's upper edge, one at each border of a column: they show which column reaches whom.</summary>
public sealed class BoardGuideLine : Component
{
    [Bind] private Row _layout;

    /// <summary>The first of the marks; the others are its copies.</summary>
    [Bind] private Transform _lineImg;

    /// <param name="scale">How large the board is drawn.</param>
    /// <param name="position">The middle of its upper edge on the screen.</param>
    /// <param name="width">Its width before that.</param>
    /// <param name="sizeX">Its columns.</param>
    public void Set(float scale, Vector2 position, float width, int sizeX)
    {
        Transform.Position = position;
        Transform.Scale = new Vector2(scale);
        _layout.Spacing = (width / sizeX) - _lineImg.Width;
        var marks = _layout.GameObject;
        while (marks.ChildCount <= sizeX) _lineImg.GameObject.Copy(marks);
        for (int i = 0; i < marks.ChildCount; i++) marks.Child(i).SetActive(i <= sizeX);
    }
}
