using System.Collections;
using Game.Services;
using Game.Services.Assets;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>The picture of a hero's skill, which springs out of the card.</summary>
public sealed class UIUseSkillFx : Component
{
    private const string Folder = "Textures/Unit/Skill/";

    [Bind] private Image _charImage;
    [Bind] private ClipPlayer _animation;

    /// <summary>A costume may have a picture of its own.</summary>
    public static Sprite? PictureOf(int resId, CostumeType cosType)
    {
        string path = $"{Folder}u{resId:D3}_skill_illust";
        return Sprites.FindIfAny(path + AtlasService.GetCostumeIconName(cosType)) ?? ResourceManager.LoadResource<Sprite>(path, ResourceManager.Bundle.textures);
    }

    public void Init(int resId, CostumeType cosType) => _charImage.Sprite = PictureOf(resId, cosType);

    /// <summary>Reads the picture beside the game. It is large, and makes room for others when it was not seen for a while.</summary>
    public Task LoadAsync() => _charImage.Sprite?.Texture.LoadAsync() ?? Task.CompletedTask;

    public IEnumerator Flip() => Util.CoPlay(_animation, "Char_SkillUse");

    public IEnumerator UnFlip() => Util.CoPlay(_animation, "Char_SkillUse_End");
}
