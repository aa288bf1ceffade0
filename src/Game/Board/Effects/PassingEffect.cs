using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>An effect that clears itself away when it has played.</summary>
public sealed class PassingEffect : Comp_EffectBase
{
    [Bind] private float _duration = 1;

    private float _left;

    /// <summary>Takes the effect back for another time. Without a keeper it is destroyed.</summary>
    [NotInLayout]
    public Action<GameObject>? Keeper { get; set; }

    protected override void OnShown() => _left = _duration;

    protected override void OnFrame()
    {
        _left -= Time.Delta;
        if (_left > 0) return;
        if (Keeper is { } keeper) keeper(GameObject);
        else SelfDestroy();
    }
}
