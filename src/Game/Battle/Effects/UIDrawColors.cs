using System.Collections;
using Game.Board.Views;
using Game.Services.Sounds;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>A skill draws two colours out of five. The second then swallows the first.</summary>
public sealed class UIDrawColors : Component
{
    private const string SoundFolder = "Sounds/Ingame/";

    [Bind] private ClipPlayer _animation;

    /// <summary>The first two are drawn.</summary>
    [Bind] private Image[] _blocks;

    public IEnumerator Draw(BlockType from, BlockType to)
    {
        int next = 2;
        for (var type = BlockType.Red; type <= BlockType.Blue; type++)
            _blocks[type == from ? 0 : type == to ? 1 : next++].Sprite = QvPuzzleUISpriteUtils.GetBlockIcon(type, BlockTypeExt.Normal);
        yield return _animation.Play();
    }

    [Bind] private void OnSound(string clip) => SoundManager.Play_SoundClip(SoundFolder, clip);
}
