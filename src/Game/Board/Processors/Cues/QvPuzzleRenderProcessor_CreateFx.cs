using Game.Board.Effects;
using Game.Board.Events;

namespace Game.Board.Processors.Cues;

/// <summary>Throws the splinters of a gimmick or a cover. The rules wait only a moment; the splinters fly on.</summary>
internal sealed class QvPuzzleRenderProcessor_CreateFx : ProcessorOf<QVIngameRenderProcessorData_CreateFx>
{
    protected override void Do_StartDirect() => WaitEndTime = Data.FxType switch
    {
        QvPuzzleUIEffectType.OakBlockHpDecrease => Effects.CreateOakBlockChangeBlockEffect(Data.TargetPosition),
        QvPuzzleUIEffectType.BoxBlockHpDecrease => Effects.CreateBoxBlockDestroyEffect(Data.TargetPosition),
        QvPuzzleUIEffectType.StoneBlockHpDecrease => Effects.CreateStoneBlockDestroyEffect(Data.TargetPosition),
        QvPuzzleUIEffectType.ChainBlockHpDecrease => Effects.CreateChainBrokeEffect(Data.TargetPosition),
        QvPuzzleUIEffectType.SpiderBlockHpDecrease => Effects.CreateSpiderBrokeEffect(Data.TargetPosition),
        _ => 0,
    };
}
