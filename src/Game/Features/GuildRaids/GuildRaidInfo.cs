/*
 * Shows the running raid: boss, bonus, rewards of the current level, top attackers and recent
 * attacks. Show reads everything anew from GuildRaidContent and the guild's last raid response, so
 * it is called again after the data change. The three buttons open the content's popups.
 */
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Guilds;
using Game.Ui.Rows.Rewards;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildRaids;

/// <summary>The raid that goes on: the boss, what the guild has done to it, and what it pays.</summary>
public sealed class GuildRaidInfo : ContentPart<GuildRaidContent>
{
    [Bind] private GuildRaidBossView _boss;
    [Bind] private GuildRaidBonusView _bonus;
    [Bind] private RewardCells _rewards;
    [Bind] private GuildRaidTopAttackerListItem[] _topAttackers;
    [Bind] private GuildRaidParticipationRecord[] _records;
    [Bind] private Button _btnBossInfo;
    [Bind] private Button _btnReward;
    [Bind] private Button _btnTopAttacker;

    public void Show()
    {
        GameObject.SetActive(true);
        _boss.Show(_content.Data);
        _bonus.Show(_content.Data);
        // The rewards are those of the table row for the current level; without such a row they
        // are looked up with id 0.
        _rewards.Show(_content.GetLevelRewards());
        ShowAttackers(_topAttackers);
        // Takes no more attacks than there are rows: with 3 rows and 10 attacks, the first 3. They
        // come in the order of the response and are not sorted here.
        var attacks = GuildRaidContent.GetRecentAttacks().Take(_records.Length).ToArray();
        Slots.Fill(_records, attacks, static (row, attack) => row.UpdateView(attack.Ago, attack.Score));
    }

    /// <summary>A place that nobody has taken is not shown.</summary>
    internal static void ShowAttackers(GuildRaidTopAttackerListItem[] rows)
    {
        // Static, with the rows passed in, because GuildRaidEnd fills its own rows through it too.
        var attackers = GuildRaidContent.GetTopAttackers();
        Slots.Fill(rows, attackers, static (row, attacker) => row.UpdateView(attacker));
    }

    protected override void OnStarted()
    {
        _btnBossInfo.Clicked += _content.OnBossInfo;
        _btnReward.Clicked += _content.OnReward;
        _btnTopAttacker.Clicked += _content.OnContribution;
    }
}
