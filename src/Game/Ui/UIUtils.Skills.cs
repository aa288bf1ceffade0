using QvMetaTable.Custom;
using SkillType = Game.Ui.Rows.SkillInfoListItem.SkillType;
using SkillRow = Game.Ui.Rows.SkillInfoListItem.InfoListItemData;

namespace Game.Ui;

/// <content>What a monster can do.</content>
public static partial class UIUtils
{
    /// <summary>First what it saves its strength for, then its blow if that has a name, then what it always does.</summary>
    public static List<SkillRow> GetSkillDatas(MonsterCustomData? monster)
    {
        if (monster is null) return [];
        List<SkillRow> rows = [];
        if (monster.ManaSkill is { } mana) rows.Add(new SkillRow(mana, SkillType.Active));
        if (monster.NormalSkill is { Data: { IconName.Length: > 0, StrName.Length: > 0, StrDesc.Length: > 0 } } normal) rows.Add(new SkillRow(normal, SkillType.Normal));
        rows.AddRange(monster.GetPassiveSkills.Values.Select(static (passive, i) => new SkillRow(passive, SkillType.Passive, i + 1)));
        return rows;
    }
}
