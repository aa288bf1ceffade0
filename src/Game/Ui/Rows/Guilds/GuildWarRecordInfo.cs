using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>A guild of a former war. The winner wears the crown.</summary>
public sealed class GuildWarRecordInfo : GuildWarInfoBase
{
    [Bind] private GameObject _goWinLabel;

    public void Show(string name, int markId, long points, bool isWinner)
    {
        SetGuildName(name);
        SetGuildMarkImg(markId);
        SetGuildVictoryPoints(points);
        _goWinLabel.SetActive(isWinner);
    }
}
