using System.Globalization;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Advents;

/// <summary>One of the ways to a season's leader. The harder ones score more.</summary>
public sealed class AdventOperationListItem : ListItem<AdventOperationListItem.ItemData>
{
    private const string AppearClip = "A_advent_normal_operation_appear";
    private const string DisappearClip = "A_advent_normal_operation_disappear";

    [Bind] private GameObject _go;
    [Bind] private GameObject[] _goDifficultyBgs = [];
    [Bind] private Image _imgOperation;
    [Bind] private Image _imgDifficulty;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtPower;
    [Bind] private Image? _imgCost;
    [Bind] private Text? _txtCost;
    [Bind] private GameObject? _goSelect;
    [Bind] private ClipPlayer? _animation;

    public enum AnimationType
    {
        Appear,
        DisAppear,
    }

    protected override void Show(ItemData data)
    {
        if (data.MetaData is not { } operation) return;
        _go.SetActive(true);
        for (int i = 0; i < _goDifficultyBgs.Length; i++) _goDifficultyBgs[i].SetActive(i == (int)operation.Difficulty);
        _imgOperation.Sprite = AtlasService.GetAdvent(operation.ImgOpTitle);
        _imgDifficulty.Sprite = AtlasService.GetAdventDifficulty(operation.Difficulty);
        _txtName.Value = LocalText.GetString(operation.StrOpTitle);
        _txtDesc.Value = LocalText.GetString(operation.StrOpDesc);
        _txtPower.Value = operation.RecommendPower.ToString("n0", CultureInfo.InvariantCulture);
        if (_imgCost != null) _imgCost.Sprite = AtlasService.GetCurrencySmallIcon(operation.CurrencyId);
        if (_txtCost != null) _txtCost.Value = operation.CurrencyCost.ToString(CultureInfo.InvariantCulture);
        SetSelect(false);
    }

    public void SetSelect(bool isSelect)
    {
        if (_goSelect == null) return;
        if (Data is ItemData data) data.IsSelect = isSelect;
        _goSelect.SetActive(isSelect);
    }

    public void ShowAnimation(AnimationType type)
    {
        if (_animation != null) _animation.Play(NameOf(type));
    }

    public bool IsPlayingAnimation(AnimationType type) => _animation != null && _animation.IsPlaying(NameOf(type));

    /// <summary>In seconds.</summary>
    public float GetAnimationDuration(AnimationType type) => _animation == null ? 0 : _animation.Find(NameOf(type))?.Length ?? 0;

    private static string NameOf(AnimationType type) => type == AnimationType.Appear ? AppearClip : DisappearClip;

    public sealed class ItemData : ListItemData
    {
        public ItemData(int operationId, int index) => (Index, MetaData) = (index, MetaTableManager.AdventOperationRepository.Get(operationId));

        public AdventOperationData? MetaData { get; }

        public bool IsSelect { get; set; }
    }
}
