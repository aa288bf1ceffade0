using System.Globalization;
using Game.Battle.Units;
using Game.Ui;
using Game.Ui.Rows;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Battle.Results;

/// <summary>One side of a duel: who it was, and what each of the troop has done.</summary>
public sealed class IngameGuildDuelResultLog : ContentViewBase
{
    [Bind] private Text _nickName;
    [Bind] private Text _battlePower;
    [Bind] private Image _resultImg;
    [Bind] private IngameGuildDuelResultLogSlot[] _slots;

    public void Init(bool isWin, string nickName, int power, IReadOnlyList<UnitBase> units)
    {
        _nickName.Value = nickName;
        _battlePower.Value = power.ToString("N0", CultureInfo.InvariantCulture);
        _resultImg.Sprite = AtlasService.GetIngameDynamic(isWin ? "ingame_i_battletype_win" : "ingame_i_battletype_lose");
        Slots.Fill(_slots, units, static (slot, unit) => slot.Init(unit));
    }

    public void SetData(Color color1, Color color2, ReadOnlySpan<long> values1, ReadOnlySpan<long> values2, long valueMax)
    {
        for (int i = 0; i < Math.Min(values1.Length, _slots.Length); i++) _slots[i].Set(color1, color2, values1[i], values2[i], valueMax);
    }
}
