using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;

namespace Game.Features.Tavern;

/// <summary>Mabel at her kettle. The clip that shows a call says when she stirs, and when she sends the smell out.</summary>
public sealed class TavernKeeper : Component
{
    private const string Idle = "idle";

    [Bind] private SkeletonGraphic _keeper;

    [Bind] private void PlayGachaAnimation() => _keeper.PlayOnce("gacha", Idle);

    [Bind] private void PlayGacha2Animation() => _keeper.PlayOnce("gacha2", Idle);
}
