using System.Collections;
using Game.Battle.Flow;
using QvMetaTable.Tables;

namespace Game.Battle.Units;

/// <summary>Each wave must be won before the bomb goes off.</summary>
public sealed class TimeBombStageEffect(IngameStageManager battle, StageEffectData row) : StageEffect(battle, row)
{
    public override IEnumerator StartWave()
    {
        yield return base.StartWave();
        Light();
    }

    public override void OnContinuePlay() => Light();

    public override IEnumerator FailBattle() => Battle.WasLate ? Battle.Show.ShowTimeOver(Row.StageEffectType) : base.FailBattle();

    private void Light() => Battle.BeginTimeAttack(MathF.Round(Limit));
}
