using System.Globalization;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>Who attacked the boss, and how much it hurt.</summary>
public sealed class GuildRaidParticipateScore : ContentViewBase
{
    [Bind] private Text _txtName;
    [Bind] private Text _txtScore;

    public void UpdateView(ParticipateScoreData data)
    {
        _txtName.Value = data.Name;
        _txtScore.Value = data.Score.ToString("N0", CultureInfo.InvariantCulture);
    }

    public sealed record ParticipateScoreData(string Name, int Score);
}
