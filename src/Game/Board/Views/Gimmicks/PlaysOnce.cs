using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;

namespace Game.Board.Views.Gimmicks;

/// <summary>A small effect that is shown, plays the clip on its object and hides again.</summary>
public sealed class PlaysOnce : Component
{
    [Bind] private ClipPlayer _player;

    protected override void OnCreated() => _player.Finished += _ => GameObject.SetActive(false);

    // Hidden with its block in the middle of the clip, it must not come back with the next block.
    protected override void OnHidden() => GameObject.SetActive(false);
}
