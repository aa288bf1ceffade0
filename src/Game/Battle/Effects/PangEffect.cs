using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Battle.Effects;

/// <summary>The mana of a block, on its way to a hero.</summary>
public sealed class PangEffect : Component
{
    [Bind] private Trail _trail;
    [Bind] private Particles _particleSys;
    [Bind] private Image _light;

    public void SetColor(Color color)
    {
        _trail.StartColor = _trail.EndColor = color;
        _particleSys.StartColor = color;
        _light.Color = color;
    }
}
