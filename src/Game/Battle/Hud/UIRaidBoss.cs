using System.Collections;
using Game.Battle.Units;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using QvEngine.Routines;
using QvMetaTable.Repositories.Client;

namespace Game.Battle.Hud;

/// <summary>A boss who stays as long as the battle lasts. Where he falls he gets up again, and at its end he walks away.</summary>
public abstract class UIRaidBoss : UIFieldUnit
{
    private const float LeaveSeconds = 1.3f;

    /// <summary>The kind of battle for which the row of his figure says how he stands.</summary>
    protected abstract UnitSpineViewType FigureView { get; }

    /// <summary>He stands there from the start.</summary>
    protected override bool ComesWithWave => false;

    public override IEnumerator Spawn()
    {
        yield break;
    }

    /// <summary>New health means that he is up again.</summary>
    public override void InitHp(long curHp, long maxHp)
    {
        base.InitHp(curHp, maxHp);
        IsDead = curHp < 1;
    }

    public override IEnumerator Dead(UnitBase unit)
    {
        IsDead = true;
        yield break;
    }

    public override IEnumerator PlayGradeUpFx()
    {
        Figure.Play("rage", false);
        Figure.Queue(Rest);
        return base.PlayGradeUpFx();
    }

    public override IEnumerator PlayLeave()
    {
        HideSigns();
        SoundManager.Play_SoundClipOneInSameTime(SoundFolder, "Ingame_Guild_Raid_Wave_Complete");

        // Whatever a skill has made of him, he leaves as himself.
        ChangeShape(null);
        Figure.Play("exit", false);
        yield return Wait.Seconds(LeaveSeconds);
        GameObject.SetActive(false);
    }

    protected override void SetSpine()
    {
        Name = LocalText.GetString(Tables.MonsterRepository.GetOrThrow(TableId).StrName);
        GameUtils.SetMonsterSpine(Figure, TableId, FigureView);
    }

    protected override IEnumerator DeathAnim()
    {
        yield break;
    }
}
