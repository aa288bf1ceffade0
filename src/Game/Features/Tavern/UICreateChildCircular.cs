using System.Numerics;
using QvEngine;

namespace Game.Features.Tavern;

/// <summary>Makes places on a ring, which others fill. The first lies on its right, the next ones follow against the clock.</summary>
public sealed class UICreateChildCircular : Component
{
    public int NumberOfObjects { get; set; } = 10;

    public float Radius { get; set; } = 100;

    /// <summary>Whether the ring faces the player. One that lies flat is seen from its edge.</summary>
    public bool IsXY { get; set; } = true;

    public List<GameObject> ChildObjects { get; } = [];

    /// <summary>Whatever stood on the ring before is gone afterwards.</summary>
    public void Create()
    {
        GameObject.DestroyChildren();
        ChildObjects.Clear();
        for (int i = 0; i < NumberOfObjects; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / NumberOfObjects);
            var place = new GameObject($"{i}");
            place.SetParent(GameObject);
            place.Transform.LocalPosition = Radius * new Vector2(cos, IsXY ? sin : 0);
            ChildObjects.Add(place);
        }
    }
}
