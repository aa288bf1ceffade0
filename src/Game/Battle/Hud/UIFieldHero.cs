using System.Collections;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace Game.Battle.Hud;

/// <summary>A hero of another player.</summary>
public sealed class UIFieldHero : UIFieldUnit
{
    public override IEnumerator Spawn()
    {
        SoundManager.Play_SoundClipOneInSameTime(SoundFolder, "Ingame_Appear_Hero");
        Place("Fx/fx_ingame/fx_summon/fx_summon_hero", BottomPos, CanvasLayer.FieldUnitStatus);
        return base.Spawn();
    }

    protected override void SetSpine()
    {
        Name = LocalText.GetString(Tables.UnitRepository.GetOrThrow(TableId).StrName);
        GameUtils.SetUnitSpine(Figure, TableId, ResourceType.SD, CostumeMetaId, view: UnitSpineViewType.None);
    }

    protected override IEnumerator DeathAnim()
    {
        SoundManager.Play_SoundClipOneInSameTime(SoundFolder, "Ingame_Death_Mob_Hero");
        return CoDeathAnim("fx_death_hero");
    }
}
