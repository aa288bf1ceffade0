/*
 * Maps an animation state to the name of the clip that a block object plays or measures for it.
 */
using QvEngine;

namespace Game.Board.Views;

/// <summary>The names under which the blocks' layouts keep their clips.</summary>
public static class QvBlockPropertyData
{
    public static string GetStateClipName(QvUIBlockAnimationState state)
    {
        switch (state)
        {
            case QvUIBlockAnimationState.None: return "";
            case QvUIBlockAnimationState.PossibleSwap: return "PossibleSwapHeartBeat";
            case QvUIBlockAnimationState.MakeSpecialBlock: return "MakeSpecialBlock";
            case QvUIBlockAnimationState.Emotion: return "Emotion";
            // Both shooting states share one clip, so a layout needs only that name for either.
            case QvUIBlockAnimationState.CannonShoot or QvUIBlockAnimationState.GattlingShoot: return "attack";
            case QvUIBlockAnimationState.DestroyBlock: return "destroy";
            case QvUIBlockAnimationState.Execute: return "Execute";
            case QvUIBlockAnimationState.Shake: return "Shake";
            // A state without a case gets the same empty name as None, after an error is logged.
            default:
                Log.Error($"잘못된 UIBlockState입니다. [ State : {state} ]");
                return "";
        }
    }
}
