/*
 * Fills the lobby while a parade runs, with the title logo, the boss skeleton, the leading player
 * and one's own place on an upright gauge. AdventLobbyView calls SetLobbyMode from its UpdateView,
 * so it can run repeatedly on the same objects. The boss depends on CurrentAdventData and the
 * ranking on _content.LobbyData, and each is checked for itself, so one can appear without the
 * other. ShowRank follows when the lobby has an order for the player.
 */
using System.Globalization;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Data;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Advent;

/// <summary>The square while the parade is in town: its leader, the best player, and how high one stands oneself.</summary>
public sealed class AdventLobbyIng : ContentPart<AdventContent>
{
    [Bind] private Image _imgTitle;
    [Bind] private SkeletonGraphic _boss;
    [Bind] private GameObject _goFirst;
    [Bind] private GameObject _goNoFirst;
    [Bind] private UserThumbnail _firstThumbnail;
    [Bind] private Text _txtFirstName;
    [Bind] private GameObject _goNoRank;
    [Bind] private Transform _gauge;
    [Bind] private Transform _marker;
    [Bind] private Image _imgTier;
    [Bind] private Text _txtRank;

    public void SetLobbyMode()
    {
        var row = DataManager.Advent.CurrentAdventData;
        _ = DataManager.Advent.LoadLogo(_imgTitle);
        if (row != null)
        {
            GameUtils.SetMonsterSpine(_boss, row.MainBossId);
            AdventDataManager.SetSpinePosition(_boss, row.OperationBossSpineId);
        }

        // Without lobby data the ranking objects stay just as they were.
        if (_content.LobbyData is not { } lobby) return;
        _goFirst.SetActive(lobby.First != null);
        _goNoFirst.SetActive(lobby.First == null);
        if (lobby.First is { } first)
        {
            _txtFirstName.Value = first.NickName ?? "";
            _firstThumbnail.UpdateView(first.ThumbnailMetaId, first.FrameMetaId);
        }

        _goNoRank.SetActive(!lobby.HasMyOrder);
        _marker.GameObject.SetActive(lobby.HasMyOrder);
        if (lobby.HasMyOrder) ShowRank(lobby);
    }

    /// <summary>The best stand at the top of the pole.</summary>
    private void ShowRank(AdventContent.Lobby lobby)
    {
        var tiers = MetaTableManager.AdventTierRewardRepository;
        if (tiers.GetData(lobby.RewardGroupNum, lobby.MyOrder, lobby.TotalUser) is { } tier) _imgTier.Sprite = AtlasService.GetAdventTier(tier.TierType);
        // A place up to the group's limit is written as a number, a lower one as a share:
        // MyOrderPer 0.1234 becomes "12.34%".
        _txtRank.Value = lobby.MyOrder <= tiers.GetMaxRankingConstant(lobby.RewardGroupNum)
            ? LocalText.GetStringFormat("Advent_Ranking_Rank", lobby.MyOrder)
            : string.Create(CultureInfo.InvariantCulture, $"{lobby.MyOrderPer * 100:F2}%");
        float height = _gauge.Height;
        // The smaller the share, the higher the marker: 0.25 on a gauge 400 high gives 300. Order
        // 1 is put at the full height whatever its share.
        _marker.AnchoredPosition = _marker.AnchoredPosition with { Y = lobby.MyOrder == 1 ? height : height - (height * lobby.MyOrderPer) };
    }
}
