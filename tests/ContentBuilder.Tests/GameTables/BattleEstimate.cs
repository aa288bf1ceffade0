using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace ContentBuilder.Tests.GameTables;

/// <summary>
/// Plays a battle with averages instead of a board: every turn bursts the same number of blocks, evenly over the colours, and everybody hits
/// the average of all enemies. Status effects do not count. Good enough to see whether a stage is easy, hard or hopeless.
/// </summary>
internal sealed class BattleEstimate(MetaTableService tables)
{
    /// <summary>Hinted moves burst 6.4 blocks (measured over 4,000 turns of the real board); somebody who looks for better ones gets about 9.</summary>
    private const float BlocksPerTurn = 9;

    /// <summary>Combos fill mana faster: measured on the same turns.</summary>
    private const float ComboMana = 1.47f;

    /// <summary>Blocks of a hero's colour that a skill on the board sets off, in place of damage of its own.</summary>
    private const float BlocksOfBoardSkill = 9;

    private const int MaxTurns = 60;

    private readonly ConstantRepository _constants = tables.ConstantRepository;

    /// <param name="team">Unit ids.</param>
    /// <param name="waves">Monster ids of each wave.</param>
    /// <param name="stageLevel">What the team's level is measured against, where that is not the monsters' level.</param>
    /// <returns>The turns until one side is beaten, and the share of its health that the team has left: 0 for a defeat.</returns>
    public (int Turns, float Health) Fight(int[] team, int level, int promotions, int[][] waves, int monsterLevel, int? stageLevel = null)
    {
        Fighter[] heroes = [.. team.Select(id => Hero(id, level, promotions))];
        int behind = (stageLevel ?? monsterLevel) - level;
        float gap = behind < Number("LevelGapStart") ? 0
            : MathF.Min((behind - Number("LevelGapStart") + 1) * Number("LevelGapDamageRate"), Number("LevelGapDamageRateLimit"));
        float health = heroes.Sum(hero => hero.MaxHp), fullHealth = health;
        int turns = 0;
        foreach (int[] wave in waves)
        {
            List<Fighter> enemies = [.. wave.Select(id => Monster(id, monsterLevel))];
            while (enemies.Count > 0)
            {
                if (health <= 0 || ++turns > MaxTurns)
                    return (turns, 0);
                foreach (Fighter hero in heroes)
                {
                    health = MathF.Min(fullHealth, health + (Act(hero, heroes, enemies) * (1 - gap) * fullHealth));
                }

                enemies.RemoveAll(enemy => enemy.Hp <= 0);
                health -= enemies.Sum(enemy => Threat(enemy) * heroes.Average(hero => Hit(enemy.Atk, hero.Def))) * (1 + gap);
            }
        }

        return (turns, MathF.Max(0, health / fullHealth));

        // Damages the enemies and returns the share of its health that the team gets back.
        float Act(Fighter hero, Fighter[] allies, List<Fighter> foes)
        {
            if (foes.TrueForAll(foe => foe.Hp <= 0))
                return 0;
            float blocks = BlocksPerTurn / 5;
            hero.Mana += blocks * ComboMana * Number("BlockManaCharge");
            Strike(foes, blocks * (1 - gap), foe => Hit(hero.Atk, foe.Def) * Number("BlockDmg"));
            if (hero.Mana < hero.MaxMana)
                return 0;
            hero.Mana = 0;
            float healed = 0;
            foreach (SkillFunctionData function in hero.Skill)
            {
                if (function.FunctionTarget == FunctionTarget.Board)
                    Strike(foes, BlocksOfBoardSkill * (1 - gap), foe => Hit(hero.Atk, foe.Def) * Number("BlockDmg") * 1.2f);
                else if (function.FunctionType is FunctionType.DamageNormalPct or FunctionType.DamageNormalCasterPctAtk or FunctionType.DamageTargetHpRatePct)
                    Strike(foes, Targets(function, foes.Count) * (1 - gap), foe => Hit(hero.Atk, foe.Def) * -(function.Value1 + (function.Value2 / 2)) * hero.Critical);
                else if (function.FunctionType == FunctionType.HealNormalPctMaxHP)
                    healed += function.Value1 * (function.FunctionTarget == FunctionTarget.OwnAll ? 1 : 1f / allies.Length);
            }

            return healed;
        }
    }

    /// <summary>The damage of one full hit before skills and blocks change it.</summary>
    private float Hit(float attack, float defence) =>
        (attack / defence * Number("BaseDmg")) + (attack * Number("MinDmg")) - MathF.Min(MathF.Max(defence - attack, 0) * Number("DEFDmg"), attack * Number("MinDmg"));

    /// <summary>How many full hits an enemy gives in a turn: its attacks, and its skill when it has the mana.</summary>
    private float Threat(Fighter enemy)
    {
        float hits = 1f / enemy.AttackTurn;
        enemy.Mana += Number("FieldTurnManaCharge");
        if (enemy.Mana < enemy.MaxMana)
            return hits;
        enemy.Mana = 0;
        return hits + enemy.Skill.Where(function => function.Value1 < 0).Sum(function => Targets(function, 5) * -function.Value1);
    }

    private static int Targets(SkillFunctionData function, int enemies) => function.FunctionTarget switch
    {
        FunctionTarget.EnemyAll => enemies,
        FunctionTarget.EnemySelectedLR => Math.Min(3, enemies),
        _ => 1,
    };

    private static void Strike(List<Fighter> enemies, float hits, Func<Fighter, float> damage)
    {
        foreach (Fighter enemy in enemies.Where(enemy => enemy.Hp > 0))
        {
            float needed = enemy.Hp / damage(enemy);
            float used = MathF.Min(hits, needed);
            enemy.Hp -= used * damage(enemy);
            if (used < needed)
                return;
            enemy.Hp = 0;
            hits -= used;
        }
    }

    private float Number(string name) => _constants.GetFloat("ConstFactor" + name);

    private Fighter Hero(int id, int level, int promotions)
    {
        UnitData unit = tables.UnitRepository.GetOrThrow(id);
        UnitStatData stats = tables.UnitStatRepository.GetOrThrow(unit.StatId);
        int skill = tables.UnitGetSkillRepository.GetOrThrow(unit.ActiveSkill).ActiveSkillLv1Id;
        return new(tables, skill)
        {
            Atk = Total(StatType.Atk),
            Def = Total(StatType.Def),
            MaxHp = Total(StatType.Hp),
            MaxMana = stats.MaxMana,
            Critical = 1 + (stats.CriticalChanceRateF3 * (stats.CriticalDamageRateF3 - 1000) / 1_000_000f),
        };

        float Total(StatType type) => Logics.TotalStat(_constants, type, stats, level, promotions);
    }

    private Fighter Monster(int id, int level)
    {
        MonsterData monster = tables.MonsterRepository.GetOrThrow(id);
        UnitStatData stats = tables.UnitStatRepository.GetOrThrow(monster.StatId);
        float health = Logics.GetHPPerLevel(stats, level);
        return new(tables, monster.ActiveDef)
        {
            Atk = Logics.GetAtkPerLevel(stats, level),
            Def = Logics.GetDefPerLevel(stats, level),
            MaxHp = health,
            Hp = health,
            MaxMana = stats.MaxMana,
            AttackTurn = stats.AttackTurn,
        };
    }

    private sealed class Fighter
    {
        public Fighter(MetaTableService tables, int skillId)
        {
            if (skillId == 0)
                return;
            FunctionSetData set = tables.FunctionSetRepository.GetOrThrow(tables.ActiveSkillRepository.GetOrThrow(skillId).FunctionSet!);
            Skill = [.. new[] { set.Function1, set.Function2, set.Function3 }.Where(id => !string.IsNullOrEmpty(id)).Select(id => tables.SkillFunctionRepository.GetOrThrow(id!))];
        }

        public SkillFunctionData[] Skill { get; } = [];

        public float Atk { get; init; }

        public float Def { get; init; }

        public float MaxHp { get; init; }

        public float Hp { get; set; }

        public float Mana { get; set; }

        public float MaxMana { get; init; }

        public float Critical { get; init; }

        public int AttackTurn { get; init; }
    }
}
