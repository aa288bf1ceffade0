/*
 * Holds one made-up opponent as a flat row: a head with name, level, league and battle power, five
 * blocks of member columns, and a tail with frame, thumbnail and rating. The blocks repeat the
 * same columns in the same order, and the last digit of a column name is the member. The Verify
 * method of this class gathers the five UnitId columns into an array and looks each up. A new
 * column for members therefore has to be added five times, and a sixth member would also need a
 * place in that array.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An opponent that the league war makes up, with a team of five.</summary>
[CsvObject]
public sealed partial class LeagueWarBotData
{
    public int Id { get; init; }
    [StringKey] public string? StrBotName { get; init; }
    public int BotLv { get; init; }
    public LeagueType LeagueType { get; init; }
    /// <summary>
    /// A stored number, not derived from the member columns: raising a UnitLv value leaves it as it
    /// was.
    /// </summary>
    public int BattlePower { get; init; }

    /// <summary>The team, twelve columns for each of its five members.</summary>
    [RowKey("unit_data")] public int UnitId1 { get; init; }
    public int UnitLv1 { get; init; }
    public bool UnitAwake1 { get; init; }
    /// <summary>
    /// The first digit in the name is the skill and the last the member, so UnitSkill3Lv2 belongs
    /// to skill 3 of member 2.
    /// </summary>
    public int UnitSkill1Lv1 { get; init; }
    public int UnitSkill2Lv1 { get; init; }
    public int UnitSkill3Lv1 { get; init; }
    /// <summary>
    /// Equipment is numbered the same way: UnitEquip2Lv5 belongs to piece 2 of member 5, and
    /// UnitEquip2Passive5 to the same piece.
    /// </summary>
    public int UnitEquip1Lv1 { get; init; }
    public int UnitEquip2Lv1 { get; init; }
    public int UnitEquip3Lv1 { get; init; }
    public int UnitEquip1Passive1 { get; init; }
    public int UnitEquip2Passive1 { get; init; }
    public int UnitEquip3Passive1 { get; init; }
    [RowKey("unit_data")] public int UnitId2 { get; init; }
    public int UnitLv2 { get; init; }
    public bool UnitAwake2 { get; init; }
    public int UnitSkill1Lv2 { get; init; }
    public int UnitSkill2Lv2 { get; init; }
    public int UnitSkill3Lv2 { get; init; }
    public int UnitEquip1Lv2 { get; init; }
    public int UnitEquip2Lv2 { get; init; }
    public int UnitEquip3Lv2 { get; init; }
    public int UnitEquip1Passive2 { get; init; }
    public int UnitEquip2Passive2 { get; init; }
    public int UnitEquip3Passive2 { get; init; }
    [RowKey("unit_data")] public int UnitId3 { get; init; }
    public int UnitLv3 { get; init; }
    public bool UnitAwake3 { get; init; }
    public int UnitSkill1Lv3 { get; init; }
    public int UnitSkill2Lv3 { get; init; }
    public int UnitSkill3Lv3 { get; init; }
    public int UnitEquip1Lv3 { get; init; }
    public int UnitEquip2Lv3 { get; init; }
    public int UnitEquip3Lv3 { get; init; }
    public int UnitEquip1Passive3 { get; init; }
    public int UnitEquip2Passive3 { get; init; }
    public int UnitEquip3Passive3 { get; init; }
    [RowKey("unit_data")] public int UnitId4 { get; init; }
    public int UnitLv4 { get; init; }
    public bool UnitAwake4 { get; init; }
    public int UnitSkill1Lv4 { get; init; }
    public int UnitSkill2Lv4 { get; init; }
    public int UnitSkill3Lv4 { get; init; }
    public int UnitEquip1Lv4 { get; init; }
    public int UnitEquip2Lv4 { get; init; }
    public int UnitEquip3Lv4 { get; init; }
    public int UnitEquip1Passive4 { get; init; }
    public int UnitEquip2Passive4 { get; init; }
    public int UnitEquip3Passive4 { get; init; }
    [RowKey("unit_data")] public int UnitId5 { get; init; }
    public int UnitLv5 { get; init; }
    public bool UnitAwake5 { get; init; }
    public int UnitSkill1Lv5 { get; init; }
    public int UnitSkill2Lv5 { get; init; }
    public int UnitSkill3Lv5 { get; init; }
    public int UnitEquip1Lv5 { get; init; }
    public int UnitEquip2Lv5 { get; init; }
    public int UnitEquip3Lv5 { get; init; }
    public int UnitEquip1Passive5 { get; init; }
    public int UnitEquip2Passive5 { get; init; }
    public int UnitEquip3Passive5 { get; init; }
    public int BotFrame { get; init; }
    public int BotThumbnail { get; init; }
    /// <summary>
    /// A long, unlike the int columns of this row, so code that puts it into an int needs an
    /// explicit cast.
    /// </summary>
    public long BotELO { get; init; }
}
