using Game.Ui.Tooltips;
using QvApiModels.Hero;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Decks.Modes;

/// <content>Who waits on the other side, and under which conditions.</content>
public abstract partial class GameModeProcessor
{
    private readonly List<EnemyData> _enemies = [];
    private readonly List<int> _stageEffectIds = [];

    public IReadOnlyList<EnemyData> Enemies => _enemies;

    public IReadOnlyList<int> StageEffectIds => _stageEffectIds;

    protected virtual void PerformEnemyDecks() { }

    protected virtual void PerformStageEffectIds() { }

    protected void AddEnemyDeck(int metaId, int level, bool isBoss = false)
    {
        if (Tables.MonsterRepository.Get(metaId) is { } monster) _enemies.Add(new EnemyData(monster, isBoss, new MonsterInfoData(_enemies.Count, metaId, level, monster.StatId)));
    }

    /// <summary>The last wave of a stage, where its boss waits.</summary>
    /// <param name="mainBoss">The place of the boss, counted from 1; 0 for none.</param>
    protected void AddBossWave(WaveStageData? stage, int mainBoss = 0)
    {
        if (stage is null) return;
        AddEnemyDeck(stage.WBM1Unit, stage.WBM1Lv, mainBoss == 1);
        AddEnemyDeck(stage.WBM2Unit, stage.WBM2Lv, mainBoss == 2);
        AddEnemyDeck(stage.WBM3Unit, stage.WBM3Lv, mainBoss == 3);
        AddEnemyDeck(stage.WBM4Unit, stage.WBM4Lv, mainBoss == 4);
        AddEnemyDeck(stage.WBM5Unit, stage.WBM5Lv, mainBoss == 5);
    }

    protected void AddStageEffectId(int id)
    {
        if (id > 0 && !_stageEffectIds.Contains(id)) _stageEffectIds.Add(id);
    }

    /// <summary>Heroes whom this version does not know are left out.</summary>
    protected static List<EnemyHeroAdapter> GetOpponentHeroes(
        IEnumerable<HeroInventoryUnitWithCostume>? heroes, IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs, Func<HeroInventoryUnitWithCostume, bool>? isBeaten = null)
    {
        var team = new List<EnemyHeroAdapter>();
        foreach (var hero in heroes ?? [])
        {
            if (Tables.UnitRepository.Get(hero.UnitMetaId) is not { } unit) continue;
            int costume = hero.CostumeMetaId > 0 ? hero.CostumeMetaId : hero.IsAwaken ? unit.AwakenCostumeId : unit.NormalCostumeId;
            var info = new UnitInfoData(
                team.Count, unit.Id, hero.Level, unit.StatId, hero.SkillLevels ?? [], hero.EquipLevels ?? [], hero.IsAwaken, hero.PromoteCount, fateBuffs);
            team.Add(new EnemyHeroAdapter(unit, costume, hero.IsAwaken, info, isBeaten?.Invoke(hero) == true));
        }

        return team;
    }
}
