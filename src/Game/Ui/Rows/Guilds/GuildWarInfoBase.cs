using System.Globalization;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>One of the two guilds of a war.</summary>
public class GuildWarInfoBase : ContentViewBase
{
    [Bind] private Text? _txtGuildName;
    [Bind] private UIGuildMark? _guildMark;
    [Bind] private Text? _txtVictoryPoints;

    public void SetGuildName(string name)
    {
        if (_txtGuildName != null) _txtGuildName.Value = name;
    }

    public void SetGuildMarkImg(int markId)
    {
        if (_guildMark != null) _guildMark.Show(markId);
    }

    public void SetGuildVictoryPoints(long points)
    {
        if (_txtVictoryPoints != null) _txtVictoryPoints.Value = points.ToString("n0", CultureInfo.InvariantCulture);
    }
}
