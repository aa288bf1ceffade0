namespace QvCore.Puzzle.Common;

/// <summary>The core's only route to sound: the presentation subscribes its player, headless runs leave the hook empty.</summary>
public static class QVIngameSoundSystem
{
    public static event Action<string>? PlaySoundAction;

    public static void PlaySoundClip(string clipName)
    {
        if (PlaySoundAction != null) PlaySoundAction(clipName);
    }

    public static void PlaySoundClipOneInSameTime(string clipName) => PlaySoundClip(clipName);

    /// <summary>The names of the puzzle's sound clips.</summary>
    public static class ClipName
    {
        public const string SWAP_SUCCESS = "Ingame_Block_Move";
        public const string SWAP_FAILED = "Ingame_Block_Cant_Move";
        public const string BONUS_BLOCK_CREATE = "Ingame_Bonus_Block_Create";
        public const string MATCH_COMBO_1 = "Ingame_Block_Match_Combo_1";
        public const string MATCH_COMBO_2 = "Ingame_Block_Match_Combo_2";
        public const string MATCH_COMBO_3 = "Ingame_Block_Match_Combo_3";
        public const string MATCH_COMBO_4 = "Ingame_Block_Match_Combo_4";
        public const string MATCH_COMBO_5 = "Ingame_Block_Match_Combo_5";
        public const string MATCH_COMBO_6 = "Ingame_Block_Match_Combo_6";
        public const string MATCH_COMBO_7 = "Ingame_Block_Match_Combo_7";
        public const string SPECIAL_BLOCK_CREATE = "Ingame_Block_Match_Special";
        public const string SPECIAL_VERTICAL_HORIZONTAL_START = "Ingame_Block_Special_Verti_Horiz";
        public const string SPECIAL_MISSILE_START = "Ingame_Block_Special_Missile";
        public const string SPECIAL_GEM_START = "Ingame_Block_Special_Gem";
        public const string SPECIAL_MERGE_MISSILE = "Ingame_Special_Match_1";
        public const string SPECIAL_MERGE_VERTICAL_HORIZONTAL = "Ingame_Special_Match_2";
        public const string SPECIAL_MERGE_GEM_VERTICAL = "Ingame_Special_Match_3";
        public const string SPECIAL_MERGE_GEM_GEM = "Ingame_Special_Match_4";
        public const string FALL_AT_START = "Ingame_Block_Falling";
        public const string BLOCK_STONE_BROKE = "SFX_Ingame_Block_Broken_Stone_1";
        public const string BLOCK_BOX_BROKE_WOOD_123 = "SFX_Ingame_Block_Broken_Wood_1";
        public const string BLOCK_BOX_BROKE_IRON_45 = "SFX_Ingame_Block_Broken_Iron_1";
        public const string BLOCK_OAK_BROKE = "SFX_Ingame_Block_Broken_Wood_1";
        public const string BLOCK_BUTTERFLY_BROKE = "SFX_Ingame_Block_Broken_Butterfly_1";
        public const string BLOCK_BUTTERFLY_MOVE = "SFX_Ingame_Block_Move_Butterfly_1";
        public const string BLOCK_SWAMP_BROKE = "SFX_Ingame_Block_Broken_Swamp_1";
        public const string BLOCK_SWAMP_INCREASE = "SFX_Ingame_Block_Increase_Swamp_1";
        public const string BLOCK_MAGICBOOK_BROKE = "SFX_Ingame_Block_Broken_Paper_1";
        public const string BLOCK_WEB_BROKE = "SFX_Ingame_Block_Broken_Web_1";
        public const string BLOCK_SPIDERWEB_INCREASE = "SFX_Ingame_Block_Increase_Web_1";
        public const string BLOCK_CHAIN_BROKE = "SFX_Ingame_Block_Broken_Chain_1";
        public const string BLOCK_FRUIT_BROKE_0 = "SFX_Ingame_Block_Broken_Fruit_1";
        public const string BLOCK_FRUIT_ROT_TURN_DECREASE = "SFX_Ingame_Block_Rot_Fruit_1";
        public const string BLOCK_CLOWN_BROKE_0 = "SFX_Ingame_Block_Broken_Clown_1";
        public const string BLOCK_CLOWN_CURSE_0 = "sfx_cast_1564_2";
        public const string BlockCharmBroke = "SFX_Ingame_Block_Charm_1";
        public const string BlockPoisonBroke = "SFX_Ingame_Block_Poison_1";
        public const string BlockSuppliesBroke = "SFX_Ingame_Block_Supplies_1";
    }
}
