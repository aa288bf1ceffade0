using System.Collections;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using QvMetaTable.Tables;

namespace Game.Battle.Hud;

/// <summary>A monster comes and falls as its row says.</summary>
public partial class UIFieldMonster : UIFieldUnit
{
    private MonsterData Row => Tables.MonsterRepository.GetOrThrow(TableId);

    public override IEnumerator Spawn()
    {
        SoundManager.Play_SoundClipOneInSameTime(SoundFolder, "Ingame_Appear_Mob");
        string effect = string.IsNullOrEmpty(Row.SummonFx) ? "fx_summon_monster_normal" : Row.SummonFx;
        Place($"Fx/fx_ingame/fx_summon/{effect}", BottomPos, CanvasLayer.FieldUnitStatus);
        Enter();
        return base.Spawn();
    }

    protected virtual void PlayDieSoundClip() => SoundManager.Play_SoundClipOneInSameTime(SoundFolder, "Ingame_Death_Mob_Normal");

    protected override void SetSpine()
    {
        Name = LocalText.GetString(Row.StrName);
        GameUtils.SetMonsterSpine(Figure, TableId);
    }

    protected override IEnumerator DeathAnim()
    {
        PlayDieSoundClip();
        if (!string.IsNullOrEmpty(Row.DeathFx)) yield return CoDeathAnim($"Fx/{Row.DeathFx}");
    }
}
