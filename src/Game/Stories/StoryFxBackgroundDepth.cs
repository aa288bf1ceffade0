using QvEngine;

namespace Game.Stories;

/// <summary>The part of an effect that lies behind those who speak.</summary>
public sealed class StoryFxBackgroundDepth : Component
{
    public void SetParent(GameObject parent)
    {
        GameObject.SetParent(parent);
        Transform.Scale = System.Numerics.Vector2.One;
        Transform.Stretch();
        GameObject.SetActive(true);
    }
}
