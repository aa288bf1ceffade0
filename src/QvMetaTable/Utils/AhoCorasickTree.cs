namespace QvMetaTable.Utils;

/// <summary>
/// Finds many keywords in one pass over a text. Characters are compared exactly, also in their case.
/// Each node stands for the beginning of a keyword. Where the text does not go on as a node wants it, the search goes on
/// from the longest end of what was read that begins another keyword.
/// </summary>
public sealed class AhoCorasickTree
{
    private readonly Node _root = new();

    public AhoCorasickTree(IEnumerable<string> keywords)
    {
        foreach (string keyword in keywords)
        {
            Node node = _root;
            foreach (char character in keyword)
            {
                if (!node.Children.TryGetValue(character, out Node? child))
                    node.Children[character] = child = new Node();
                node = child;
            }

            node.Keyword = keyword;
            node.LongestKeyword = keyword.Length;
        }

        LinkFailures();
    }

    /// <summary>Whether any keyword stands anywhere in the text.</summary>
    public bool Contains(string text)
    {
        Node node = _root;
        foreach (char character in text)
        {
            node = Next(node, character);
            if (node.LongestKeyword > 0)
                return true;
        }

        return false;
    }

    /// <summary>The same, but only as long as each character begins a keyword or goes on with one.</summary>
    public bool ContainsThatStart(string text)
    {
        Node node = _root;
        foreach (char character in text)
        {
            node = Next(node, character);
            if (node == _root)
                return false;
            if (node.LongestKeyword > 0)
                return true;
        }

        return false;
    }

    /// <summary>Every keyword as often as it stands in the text, in the order of their ends; of those that end together, the longest first.</summary>
    public IEnumerable<string> FindAll(string text)
    {
        Node node = _root;
        foreach (char character in text)
        {
            node = Next(node, character);
            for (Node end = node; end.LongestKeyword > 0; end = end.Failure!)
            {
                if (end.Keyword != null)
                    yield return end.Keyword;
            }
        }
    }

    /// <summary>The text with every character of every keyword in it replaced.</summary>
    public string FindAllAndReplace(string text, char replace)
    {
        char[] masked = text.ToCharArray();
        Node node = _root;
        for (int i = 0; i < text.Length; i++)
        {
            node = Next(node, text[i]);
            Array.Fill(masked, replace, i + 1 - node.LongestKeyword, node.LongestKeyword);
        }

        return new string(masked);
    }

    private Node Next(Node node, char character)
    {
        while (true)
        {
            if (node.Children.TryGetValue(character, out Node? child))
                return child;
            if (node == _root)
                return _root;
            node = node.Failure!;
        }
    }

    /// <summary>Short beginnings first, because the longer ones build on them.</summary>
    private void LinkFailures()
    {
        var waiting = new Queue<Node>([_root]);
        while (waiting.TryDequeue(out Node? node))
        {
            foreach ((char character, Node child) in node.Children)
            {
                child.Failure = node == _root ? _root : Next(node.Failure!, character);
                child.LongestKeyword = Math.Max(child.LongestKeyword, child.Failure.LongestKeyword);
                waiting.Enqueue(child);
            }
        }
    }

    /// <summary>The beginning of a keyword.</summary>
    private sealed class Node
    {
        public Dictionary<char, Node> Children { get; } = [];

        /// <summary>The longest other beginning with which this one ends.</summary>
        public Node? Failure { get; set; }

        /// <summary>The keyword that this is the whole of.</summary>
        public string? Keyword { get; set; }

        /// <summary>The length of the longest keyword that ends here, 0 when none does. It covers all shorter ones.</summary>
        public int LongestKeyword { get; set; }
    }
}
