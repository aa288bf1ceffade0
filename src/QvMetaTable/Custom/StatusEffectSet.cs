/*
 * Holds what a skill function's row says of one status effect and fills in the effect's
 * description: GetDesc hands this object to FunctionDescFormat, which works with DescString and
 * Convert.
 */
using System.Globalization;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A status effect that a skill puts on its target, with its values and its length in turns. -1 turns have no end.</summary>
public sealed class StatusEffectSet(int id, float[] values, int turn, SkillLookups skills) : IGetFuncDesc
{
    private const int Endless = -1;

    /// <summary>
    /// A copy, so later changes to the caller's array do not reach this set.
    /// </summary>
    private readonly float[] _values = [.. values];

    public int Id { get; } = id;

    public IReadOnlyList<float> Values => _values;

    public int Turn { get; } = turn;

    public string? DescString => Row.FunctionDesc;

    private StatusEffectData Row => skills.StatusEffectCustomRepository.Get(Id).Data;

    public string GetDesc() => FunctionDescFormat.ConvertStr(this, skills.Texts);

    /// <summary>
    /// The arm for endless turns must stay before the plain {TURN}, or -1 would be shown as a
    /// number. Value tokens count from 1, so {V2} reads _values[1]; a number beyond the array's
    /// length throws IndexOutOfRangeException.
    /// </summary>
    public string Convert(string token) => token switch
    {
        "{TURN}" when Turn == Endless => skills.Texts.GetString("Unit_Tooltip_Skill_StatusEffect_Infinite_Turn"),
        "{TURN}" => Turn.ToString(CultureInfo.InvariantCulture),
        "{ID}" => Text(Row.StrName),
        "{DESC}" => Text(Row.StrDesc),
        ['{', 'V', >= '1' and <= '4' and var number, '}'] => FunctionDescFormat.Amount(_values[number - '1']),
        ['{', 'V', 'P', >= '1' and <= '4' and var number, '}'] => FunctionDescFormat.Percent(_values[number - '1']),
        _ => throw new FormatException($"UnExpected Desc Format : {token}"),
    };

    private string Text(string? id) => string.IsNullOrEmpty(id) ? "" : skills.Texts.GetString(id);
}
