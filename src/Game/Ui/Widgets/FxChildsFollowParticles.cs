using QvEngine;
using QvEngine.Animation.Emitters;

namespace Game.Ui.Widgets;

/// <summary>Lets the objects below the particles on the same object fly along with them, one with each; those that find none are hidden.</summary>
public sealed class FxChildsFollowParticles : Component
{
    protected override void OnLateFrame()
    {
        if (Get<Particles>() is not { } particles || particles.Live.Length == 0) return;
        for (int i = 0; i < GameObject.ChildCount; i++)
        {
            var child = GameObject.Child(i);
            child.SetActive(i < particles.Live.Length);
            if (i >= particles.Live.Length) continue;
            var place = particles.Live[i].Position;
            child.Transform.Position = particles.StaysBehind ? place : Transform.ToWorld(place);
        }
    }
}
