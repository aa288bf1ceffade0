using System.Numerics;
using Game.MetaTable;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Shell;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Campaign;

/// <summary>A stage on the map: a dark lamp that burns once the stage is won. What is worth going for is seen from afar.</summary>
public sealed class StageIcon : Component
{
    /// <summary>The first thing of a reward is the usual one, of which nobody dreams.</summary>
    private const int FirstPrize = 2;

    [Bind] private GameObject[] _sealIcons = [];
    [Bind] private GameObject _smallClearIcon;
    [Bind] private GameObject _bigClearIcon;
    [Bind] private Transform _lamp;
    [Bind] private GameObject _goLight;
    [Bind] private GameObject _goItem;
    [Bind] private Image _imgItemIcon;
    [Bind] private GameObject _goHelper;
    [Bind] private Image _imgHelper;
    [Bind] private GameObject _goHero;
    [Bind] private SkeletonGraphic _sgHero;

    private static MetaTableManager Tables => GameService.Instance.MetaTableManager;

    private static AtlasService Atlases => GameService.Instance.AtlasService;

    public void SetState(int difficulty, int clearRewardId, bool isCurrentStage, bool isCleared)
    {
        for (int i = 0; i < _sealIcons.Length; i++) _sealIcons[i].SetActive(i == difficulty && !isCleared);
        _smallClearIcon.SetActive(isCleared && difficulty == 0);
        _bigClearIcon.SetActive(isCleared && difficulty != 0);
        _goItem.SetActive(false);
        _goHelper.SetActive(false);
        _goHero.SetActive(false);
        if (!isCleared && !isCurrentStage) ShowPrize(clearRewardId);
    }

    /// <summary>The lamp that was just won springs up in its own light.</summary>
    public void LightUp()
    {
        const float Seconds = 0.45f;
        SoundManager.PlayUISound(SoundManager.Efx.StarGradeOver);
        _goLight.SetActive(true);
        _lamp.Scale = new Vector2(0.7f);
        _lamp.ScaleTo(1, Seconds).SetEase(Ease.OutBack);
    }

    private void ShowPrize(int rewardId)
    {
        var rewards = Tables.RewardCustomRepository;
        if (rewards.Get(rewardId) is not { Data.MainReward: >= FirstPrize }) return;
        int metaId = rewards.GetMainRewardItemId(rewardId);
        if (rewards.IsCurrencyMainReward(rewardId)) SetRewardItem(Tables.CurrencyRepository.GetItemId(metaId));
        else if (rewards.IsItemMainReward(rewardId)) SetRewardItem(metaId);
        else if (rewards.IsHelperMainReward(rewardId)) SetRewardHelper(metaId);
        else if (rewards.IsUnitMainReward(rewardId)) SetRewardHero(metaId);
    }

    private void SetRewardItem(int metaId)
    {
        if (Tables.ItemRepository.Get(metaId) is not { } item) return;
        _goItem.SetActive(true);
        _imgItemIcon.Sprite = Atlases.GetItemLargeIcon(item.IconResource);
    }

    private void SetRewardHelper(int metaId)
    {
        if (Tables.HelperRepository.Get(metaId) is not { } helper) return;
        _goHelper.SetActive(true);
        _imgHelper.Sprite = Atlases.GetHelperThumbnail(helper.ResourceId, ResourceType.Illust);
    }

    private void SetRewardHero(int metaId)
    {
        if (Tables.UnitRepository.Get(metaId) is null) return;
        _goHero.SetActive(true);
        GameUtils.SetUnitSpine(_sgHero, metaId, ResourceType.SD);
    }
}
