/*
 * Shows the state after a raid, in one of two forms. Show asks the last raid response whether the
 * player took part: if so, it fills in the boss, the level and the top attackers; if not, it
 * switches to the other panel and stops.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Guilds;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildRaids;

/// <summary>The raid is over. Who fought sees what came of it; the others see how soon the next boss comes.</summary>
public sealed class GuildRaidEnd : ContentPart<GuildRaidContent>
{
    [Bind] private GameObject _goInfo;
    [Bind] private GameObject _goNoInfo;
    [Bind] private GuildRaidBossView _boss;
    [Bind] private Text _txtAchieved;
    [Bind] private GuildRaidTopAttackerListItem[] _topAttackers;
    [Bind] private Button _btnResult;

    public void Show()
    {
        GameObject.SetActive(true);
        // Without a response the player counts as not having fought.
        bool hasFought = DataManager.Guild.RaidResponse?.Participation == true;
        _goInfo.SetActive(hasFought);
        _goNoInfo.SetActive(!hasFought);
        if (!hasFought) return;
        _boss.Show(_content.Data);
        _txtAchieved.Value = LocalText.GetStringFormat("Guild_Raid_Reached", _content.Data.Level);
        GuildRaidInfo.ShowAttackers(_topAttackers);
    }

    /// <summary>
    /// The handler is bound to the _content of this moment, so the content has to be set before
    /// OnStarted runs.
    /// </summary>
    protected override void OnStarted() => _btnResult.Clicked += _content.OnResult;
}
