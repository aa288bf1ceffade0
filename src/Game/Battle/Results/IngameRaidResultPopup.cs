using System.Globalization;
using Game.Battle.Units;
using Game.Services.Texts;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Results;

/// <summary>After a raid of the guild: also what the guild's blows have gained for the next attack.</summary>
public sealed class IngameRaidResultPopup : RaidResultPopup
{
    private const float Hundredth = 0.01f;

    [Bind] private CountingText _additivePercentTxt;

    private int _initAddPct;
    private int _totalAddPct;

    /// <summary>Nothing else is to come: the key leads back at once, also while the numbers run.</summary>
    public override bool OnClick_Escape()
    {
        ToLobby();
        return true;
    }

    /// <param name="initAddPct">In hundredths of a per cent, as it was before the battle.</param>
    /// <param name="damage">What the boss has lost.</param>
    public void SetData(int initAddPct, int totalAddPct, FieldRaidBoss boss, long damage)
    {
        (_initAddPct, _totalAddPct) = (initAddPct, totalAddPct);
        string prefix = LocalText.GetString(MetaTableManager.GuildRaidBossListRepository.Get(boss.BossId)?.StockStrongBlockDescType);
        _additivePercentTxt.Format = value => string.Create(CultureInfo.InvariantCulture, $"{prefix} {value * Hundredth:0.00} %");
        SetInfo(boss, boss.RaidLv, damage);
        SetCloseButton();
    }

    protected override void StartCounting(float seconds)
    {
        base.StartCounting(seconds);
        CountUp(_additivePercentTxt, _initAddPct, _totalAddPct, seconds);
    }

    protected override void EndCounting()
    {
        base.EndCounting();
        _additivePercentTxt.Jump(_totalAddPct);
    }
}
