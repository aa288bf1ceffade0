using Game.Services.Assets;
using Game.Settings;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvCore.Puzzle.Common;

namespace Game.Features.Options;

/// <summary>The blocks of one colour, and how bright they are.</summary>
public sealed class BlockColorChoice : Component
{
    [Bind] private Image _imgBlock;
    [Bind] private Image _imgGem;
    [Bind] private Image _imgSymbolLi;
    [Bind] private Image _imgSymbolMi;
    [Bind] private Slider _slider;

    private bool _isShowing;

    public event Action<BlockType, float>? Changed;

    public BlockType Block { get; set; }

    public void SetImages(AtlasService atlas)
    {
        _imgBlock.Sprite = atlas.GetIngameBlockIcon(Block, BlockTypeExt.Normal, 0);
        _imgGem.Sprite = atlas.GetIngameBlockIcon(Block, BlockTypeExt.ColorGem, 0);
        _imgSymbolLi.Sprite = atlas.GetIngameBlockSymbolLi(Block);
        _imgSymbolMi.Sprite = atlas.GetIngameBlockSymbolMi(Block);
    }

    public void Show(float ratio, bool useSymbol)
    {
        _isShowing = true;
        _slider.Value = ratio;
        _isShowing = false;
        _imgBlock.Color = _imgGem.Color = _imgSymbolLi.Color = _imgSymbolMi.Color = SettingBlockData.GetDarkness(ratio);
        _imgSymbolLi.GameObject.SetActive(useSymbol);
        _imgSymbolMi.GameObject.SetActive(useSymbol);
    }

    protected override void OnStarted() => _slider.Changed += ratio =>
    {
        if (!_isShowing) Changed?.Invoke(Block, ratio);
    };
}
