using QvCore.Logics;
using QvEngine;

namespace Game.Features.Heroes;

/// <content>Which skills the chosen lessons may raise. The server draws them, so this shows one possible outcome after the other.</content>
public sealed partial class HeroDetailContent
{
    /// <summary>Whoever draws the same again and again was unlucky; the player is not kept waiting for that.</summary>
    private const int MostDraws = 8;

    private int _plusReinforceLv;
    private int[] _skillUpFxPreLvs = [];

    /// <summary>Whether a drawn outcome leaves room for another one.</summary>
    public bool IsPossibleSkillUpRandomFx() => Raisable().Sum(static skill => skill.NewMaxLevel - skill.NewLevel) > 0;

    public void SkillUpEffect(int plus)
    {
        _plusReinforceLv = plus;
        UpdateRandomSkillUpLvCombination();
    }

    /// <summary>Draws an outcome, another one than last time if there is a choice.</summary>
    public void UpdateRandomSkillUpLvCombination()
    {
        var skills = Raisable();
        int cap = GetHeroGradeSkillUpMaxLv(_plusReinforceLv);
        bool hasChoice = skills.Count(skill => skill.Level < cap) > 1;
        int[] drawn = Draw(skills);
        for (int draws = 1; draws < MostDraws && hasChoice && drawn.SequenceEqual(_skillUpFxPreLvs); draws++) drawn = Draw(skills);
        _skillUpFxPreLvs = drawn;
        for (int i = 0; i < skills.Count; i++) (skills[i].NewLevel, skills[i].NewMaxLevel) = (drawn[i], Math.Max(cap, skills[i].MaxLevel));
    }

    private List<SkillData> Raisable() => [.. SkillDatas.OfType<SkillData>().Where(static skill => skill.Level > 0)];

    private int[] Draw(List<SkillData> skills)
    {
        int[] levels = [.. skills.Select(static skill => skill.Level)];
        for (int step = 1; step <= _plusReinforceLv; step++)
        {
            int cap = Logics.GetSkillLevelCap(Unit.BirthGrade, Row.SkillLv + step);
            int[] free = Logics.GetSkillsToRaise(Unit, HeroLevel, levels, cap);
            if (free.Length == 0) break;
            levels[free[Chance.Range(0, free.Length)]]++;
        }

        return levels;
    }
}
