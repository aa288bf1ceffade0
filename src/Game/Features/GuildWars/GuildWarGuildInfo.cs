using System.Globalization;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild.War;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildWars;

/// <summary>One of both guilds with the attacks that it has left. As long as nobody knows who it is, its place stays empty.</summary>
public sealed class GuildWarGuildInfo : GuildWarInfoBase
{
    [Bind] private Button? _btnInfo;
    [Bind] private GameObject _goInfo;
    [Bind] private GameObject[] _goScores = [];
    [Bind] private Text _txtAttackCount;

    /// <summary>The player wants to know more about the guild.</summary>
    public event Action? Clicked;

    public void UpdateView(WarGuildInfo? info, bool hasScores = true)
    {
        _goInfo.SetActive(info != null);
        if (info == null) return;
        SetGuildName(info.GuildName ?? "");
        SetGuildMarkImg(info.MarkMetaId);
        SetGuildVictoryPoints(info.VictoryPoints);
        foreach (var score in _goScores) score.SetActive(hasScores);
        _txtAttackCount.Value = string.Create(CultureInfo.InvariantCulture, $"{Math.Max(0, info.AttackMaxCount - info.AttackCount)}/{info.AttackMaxCount}");
    }

    protected override void OnStarted()
    {
        if (_btnInfo != null) _btnInfo.Clicked += () => Clicked?.Invoke();
    }
}
