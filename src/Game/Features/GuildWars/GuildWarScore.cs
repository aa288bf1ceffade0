/*
 * Announces one gain of victory points, or hides itself when there is no record.
 */
using Game.Ui;
using QvApiModels.Guild.War;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.GuildWars;

/// <summary>Who has just won points. Ours stand left, and the points on the side that won them.</summary>
public sealed class GuildWarScore : ContentViewBase
{
    [Bind] private Text _txtPlayerScore;
    [Bind] private Text _txtPlayer;
    [Bind] private Text _txtOpponent;
    [Bind] private Text _txtOpponentScore;

    public void UpdateView(WarVictoryPointsRecord? record)
    {
        GameObject.SetActive(record != null);
        if (record == null) return;
        (string? ours, string? theirs) = (record.PlayerMemberName, record.OpponentMemberName);
        // The record names its members from the side of the guild that scored. If the opponent
        // scored, the names are swapped, so ours is on the left again and "+3" stands on the
        // right.
        if (!record.IsPlayerGuild) (ours, theirs) = (theirs, ours);
        (_txtPlayer.Value, _txtOpponent.Value) = (ours ?? "", theirs ?? "");
        _txtPlayerScore.Value = record.IsPlayerGuild ? $"+{record.VictoryPoints}" : "";
        _txtOpponentScore.Value = record.IsPlayerGuild ? "" : $"+{record.VictoryPoints}";
    }
}
