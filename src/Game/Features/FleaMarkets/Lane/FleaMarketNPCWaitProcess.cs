/*
 * Counts down its seconds while the actor plays one animation, with a bubble if there are words.
 */
using QvEngine;
using static Game.Features.FleaMarkets.Lane.FleaMarketNPCBase;

namespace Game.Features.FleaMarkets.Lane;

/// <summary>Stands still, and may say something meanwhile.</summary>
internal sealed class FleaMarketNPCWaitProcess(FleaMarketNPCBase actor, float seconds, Action? nextAction, string talk = "", ActType act = ActType.Idle)
    : FleaMarketNPCActionProcess(actor, nextAction)
{
    private float _waitTimer = seconds;

    public override void StartProcess()
    {
        Actor.PlayAnimation(act);
        if (talk.Length > 0) Actor.ShowMessage(talk);
    }

    public override bool UpdateProcess() => (_waitTimer -= Time.Delta) <= 0;

    /// <summary>
    /// Hides the bubble before the next action runs, so that words which that action shows are not
    /// wiped.
    /// </summary>
    public override void EndProcess()
    {
        Actor.HideMessage();
        base.EndProcess();
    }
}
