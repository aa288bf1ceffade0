/*
 * Shows the four season rewards, each drawn by a TopHonorRewardInfo from the Datas of the content.
 * OnInitialize hands the content on to these parts, and UpdateView redraws them on opening and
 * again after a reward was collected.
 */
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.League.TopHonor;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>All that the season of honour has brought.</summary>
public sealed class TopHonorRewardPage : ArenaPage<TopHonorRewardContent>
{
    /// <summary>
    /// Fixes the order: _rewards[i] draws Kinds[i], so the bound array must follow it and hold at
    /// least as many parts.
    /// </summary>
    private static readonly TopHonorReward[] Kinds = [TopHonorReward.League, TopHonorReward.Tournament, TopHonorReward.Guild, TopHonorReward.Vote];

    [Bind] private Button _btnBack;

    /// <summary>League, tournament, guild, cheering.</summary>
    [Bind] private TopHonorRewardInfo[] _rewards = [];

    public override PageId GetId() => PageId.TopHonorReward;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        foreach (var reward in _rewards) reward.OnInitialize(content);
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        UpdateView();
    }

    public void UpdateView()
    {
        if (_content == null) return;
        // A kind without an entry gives null, which the part ignores.
        for (int i = 0; i < Kinds.Length; i++) _rewards[i].UpdateView(_content.Datas.GetValueOrDefault(Kinds[i]));
    }

    protected override void OnStarted() => _btnBack.Clicked += () => OnClick_Escape();
}
