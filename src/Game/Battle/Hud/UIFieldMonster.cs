using System.Collections;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables;

namespace Game.Battle.Hud;

/// <summary>A monster comes and falls as its row says.</summary>
public class UIFieldMonster : UIFieldUnit
{
    private MonsterData Row => Tables.MonsterRepository.GetOrThrow(TableId);

    protected virtual string UsualSummonFx => "fx_summon_monster_normal";

    protected virtual string DeathSound => "Ingame_Death_Mob_Normal";

    public override IEnumerator Spawn()
    {
        SoundManager.Play_SoundClipOneInSameTime(SoundFolder, "Ingame_Appear_Mob");
        string effect = string.IsNullOrEmpty(Row.SummonFx) ? UsualSummonFx : Row.SummonFx;
        Place($"Fx/fx_ingame/fx_summon/{effect}", BottomPos, CanvasLayer.FieldUnitStatus);
        return base.Spawn();
    }

    protected override void SetSpine()
    {
        Name = LocalText.GetString(Row.StrName);
        GameUtils.SetMonsterSpine(Figure, TableId, UnitSpineViewType.None);
    }

    protected override IEnumerator DeathAnim()
    {
        SoundManager.Play_SoundClipOneInSameTime(SoundFolder, DeathSound);
        yield return CoDeathAnim(string.IsNullOrEmpty(Row.DeathFx) ? "fx_death_normal" : Row.DeathFx);
    }
}
